import { UsersAPI } from '@/api/users';
import { ItemProfileThemeType, type ItemProfileTheme } from '@/api/users/records';
import { auth } from '@/session';

/** What each player's profile last wore: it opens dressed, while the latest is asked for. */
const worn = new Map<number, ItemProfileTheme | null>();

/** Undefined while nobody has asked for this player's theme yet. */
export const knownThemeOf = (uid: number) => (isSeason() ? worn.get(uid) : null);

/** Null for the plain room: everybody's outside the season, and that of players who chose no other. */
export async function themeOf(uid: number): Promise<ItemProfileTheme | null> {
  if (!isSeason()) return null;
  const { userItemProfileTheme } = await UsersAPI.getUserItemProfileTheme({ targetUid: uid });
  const theme = userItemProfileTheme?.itemProfileTheme;
  const dressed = theme && theme.type !== ItemProfileThemeType.DEFAULT ? theme : null;
  worn.set(uid, dressed);
  return dressed;
}

const isSeason = () => auth.getState().homeData.halloween?.enabled;

/** After a change: the profile opens in the new one, not in the old. */
export const forgetTheme = (uid: number) => worn.delete(uid);
