import { expect, it } from 'vitest';
import { CHAT_STATUS, CHAT_TYPE, FORBIDDEN_WORD_TYPE } from '@/api/chat/records';
import { type ShownMessage, withNewest } from './messageList';

const message = (id: string, createdAt: number, status?: ShownMessage['status']): ShownMessage => ({
  id,
  createdAt,
  status,
  type: CHAT_TYPE.message,
  senderUid: 1,
  content: id,
  forbiddenWordType: FORBIDDEN_WORD_TYPE.normal,
});

it('keeps the player’s sent message when the database first returns a later one by the friend', () => {
  const own = message('own', 100, CHAT_STATUS.created);
  const friends = message('friend’s', 105);
  // A page from the database holds up to 50 messages.
  expect(withNewest([own], [friends], 50).messages).toEqual([friends, own]);
});
