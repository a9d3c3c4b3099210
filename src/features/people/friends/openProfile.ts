import type { BasicUserInfo } from '@/api/records';
import { navigate } from '@/session';

/** Opens a player's profile. When a friendship or block changes there, `onChangeMutualStatus` reloads the caller's list. */
export const openProfile = ({ uid }: Pick<BasicUserInfo, 'uid'>, onChangeMutualStatus: () => unknown) =>
  navigate('Profile', { uid, onChangeMutualStatus });
