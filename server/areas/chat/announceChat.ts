import { CHAT_TYPE, type ChatMessage } from '../../../src/api/chat/records.ts';
import type { Store } from '../../store/Store.ts';
import { notifyPlayer } from '../shared/notifyPlayer.ts';

const PREVIEW_LENGTH = 100;

/** Sends the other member of a chat a push for a new message. */
export const announceChat = (
  store: Store,
  chatRoomId: number,
  { from, to }: { from: number; to: number },
  { type, content }: Pick<ChatMessage, 'type' | 'content'>,
) =>
  notifyPlayer(store, {
    to,
    from,
    setting: 'chatPush',
    title: { ko: '%{name}', en: '%{name}' },
    body: type === CHAT_TYPE.message ? content.slice(0, PREVIEW_LENGTH) : { ko: '이모티콘', en: 'Emoticon' },
    url: `zumple://ChatRoom?chatRoomId=${chatRoomId}&targetUserUid=${from}`,
  });
