import { CHAT_TYPE, type ChatMessage } from '../../../src/api/chat/records.ts';
import { say } from '../../content/Words.ts';
import { liveOf } from '../../live/index.ts';
import type { Store } from '../../store/Store.ts';
import { pushSettingsOf } from '../users/pushSettings.ts';

const PREVIEW_LENGTH = 100;
const STICKER = { ko: '이모티콘', en: 'Emoticon' };

/** Tells the other member's app of a message, and in words unless they want no such news. */
export function announceChat(
  store: Store,
  chatRoomId: number,
  { from, to }: { from: number; to: number },
  { type, content }: Pick<ChatMessage, 'type' | 'content'>,
): void {
  const url = `zumple://ChatRoom?chatRoomId=${chatRoomId}&targetUserUid=${from}`;
  if (pushSettingsOf(store, to).chatPush === 0) return liveOf(store).push.toUser(to, { url });
  const [sender, reader] = [from, to].map((uid) =>
    store.one<{ name: string; region: string }>(
      'SELECT display_name AS name, region FROM players WHERE uid = ?',
      uid,
    ),
  );
  liveOf(store).push.toUser(to, {
    title: sender?.name ?? '',
    body: type === CHAT_TYPE.message ? content.slice(0, PREVIEW_LENGTH) : say(STICKER, reader?.region ?? ''),
    url,
  });
}
