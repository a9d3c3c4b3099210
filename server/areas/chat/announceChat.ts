import { liveOf } from '../../live/index.ts';
import type { Store } from '../../store/Store.ts';
import { pushSettingsOf } from '../users/pushSettings.ts';

const PREVIEW_LENGTH = 100;

/** Tells the other member's phone of a message, unless they want no such news. */
export function announceChat(
  store: Store,
  chatRoomId: number,
  { from, to }: { from: number; to: number },
  text: string,
): void {
  if (pushSettingsOf(store, to).chatPush === 0) return;
  const sender = store.one<{ name: string }>('SELECT display_name AS name FROM players WHERE uid = ?', from);
  liveOf(store).push.toUser(to, {
    title: sender?.name ?? '',
    body: text.slice(0, PREVIEW_LENGTH),
    url: `zumple://ChatRoom?chatRoomId=${chatRoomId}&targetUserUid=${from}`,
  });
}
