import { say, type Words } from '../../content/Words.ts';
import { countTry } from '../../frame/countTry.ts';
import { liveOf } from '../../live/index.ts';
import { DAY } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';
import { pushSettingsOf } from '../users/pushSettings.ts';

const messages = {
  asked: {
    title: { ko: '친구 요청이 왔어요!', en: 'New friend request!' },
    body: { ko: '님이 친구가 되고 싶어 해요.', en: ' wants to be friends.' },
    url: 'zumple://Friends?tabStatus=0',
  },
  accepted: {
    title: { ko: '새 친구가 생겼어요!', en: 'You have a new friend!' },
    body: { ko: '님과 친구가 되었어요.', en: ' is now your friend.' },
    url: 'zumple://Friends?tabStatus=1',
  },
} satisfies Record<string, { title: Words; body: Words; url: string }>;

/**
 * Brings the other player's friends up to date wherever they are in sight. Words come with it unless the player has
 * switched such messages off or heard the same of this one today.
 */
export function notifyFriend(store: Store, from: number, to: number, kind: keyof typeof messages): void {
  const { title, body, url } = messages[kind];
  const wantsWords =
    pushSettingsOf(store, to).friendPush !== 0 &&
    countTry(store, `friendPush:${kind}:${from}:${to}`, DAY) === 1;
  if (!wantsWords) return refreshFriends(store, to, url);
  const names = store.one<{ displayName: string; region: string }>(
    `SELECT (SELECT display_name FROM players WHERE uid = ?) AS displayName, region FROM players WHERE uid = ?`,
    from,
    to,
  );
  if (!names) return;
  const said = say(body, names.region);
  liveOf(store).push.toUser(to, {
    title: say(title, names.region),
    body: `${names.displayName}${said}`,
    url,
  });
}

/** The same without a word: nobody is told that a friendship has ended, but no screen goes on as if it had not. */
export const refreshFriends = (store: Store, to: number, url = 'zumple://Friends') =>
  liveOf(store).push.toUser(to, { url });
