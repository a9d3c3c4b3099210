import { findOrCreateChatRoom } from '../areas/chat/chatRooms.ts';
import { liveOf } from '../live/index.ts';
import type { Store } from '../store/Store.ts';

const MINUTE = 60_000;

/** Messages that wait for `reader`, a minute apart, as the app of `sender` would have written them. */
export function writeChat(store: Store, sender: number, reader: number, lines: readonly string[]): void {
  const { documents } = liveOf(store);
  const { id } = findOrCreateChatRoom(store, sender, reader);
  const began = store.now() - lines.length * MINUTE;
  const messages = lines.map((content, at) => ({
    type: 'message',
    senderUid: sender,
    content,
    createdAt: began + at * MINUTE,
    forbiddenWordType: -1,
  }));
  const lastChat = messages.at(-1);
  if (!lastChat) return;
  documents.set(`chatRoom/${id}`, {
    chatRoomId: id,
    roomType: 'personalChat',
    lastChat,
    chatRoomUsers: [
      { uid: sender, readAt: lastChat.createdAt + 0.5, userState: 'normal', deletedAt: 0 },
      { uid: reader, readAt: began - MINUTE, userState: 'normal', deletedAt: 0 },
    ],
    chatRoomUserUids: [sender, reader],
  });
  for (const message of messages) documents.add(`chatRoom/${id}/chat`, message);
}
