import { expect, it } from 'vitest';
import type { Documents, Transaction } from '@/platform/documents';
import { ChatHandleUtils } from './ChatHandleUtils';
import { newChatRoom } from './protocol';
import { CHAT_ROOM_TYPE, CHAT_TYPE, FORBIDDEN_WORD_TYPE } from './records';

it('writes a message only once when its transaction runs a second time', async () => {
  const room = newChatRoom(5, CHAT_ROOM_TYPE.personalChat, [1, 2], 10);
  const stored = new Map<string, object>([['chatRoom/5', room]]);
  const written: string[] = [];
  const transaction = {
    get: async (path: string) => ({ exists: () => stored.has(path), data: () => stored.get(path) }),
    set: (path: string, content: object) => written.push(path) && stored.set(path, content),
    update: (path: string) => written.push(path),
  } as unknown as Transaction;
  const documents = {
    async runTransaction(work: (transaction: Transaction) => Promise<unknown>) {
      await work(transaction);
      await work(transaction);
    },
  } as Documents;
  const chats = new ChatHandleUtils(documents, {
    findOrCreateRoomId: async () => 5,
    getUsers: async () => [],
    now: () => 20,
  });
  const message = { type: CHAT_TYPE.message, content: 'hello', createdAt: 20 };
  // `true` says that the message was never sent before: the first run need not look whether it is stored, the second must.
  await chats.handlePostChat(room, message, 1, FORBIDDEN_WORD_TYPE.normal, 'a', true);
  expect(written).toEqual(['chatRoom/5/chat/a', 'chatRoom/5']);
});
