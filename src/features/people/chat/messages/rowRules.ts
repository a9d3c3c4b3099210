import type { ChatMessage } from '@/api/chat/records';

// Plain numbers and dates: a long chat asks for every row.
const dayOf = (time: number) => new Date(time).toDateString();
const minuteOf = (time: number) => Math.floor(time / 60_000);

/**
 * What stands around a message besides its content. It depends on the next older one alone, so that loading more or
 * writing on changes no other row.
 */
export function describeRow(chat: ChatMessage, older: ChatMessage | undefined) {
  const isFirstOfSender = older?.senderUid !== chat.senderUid;
  const hasDayLine = !!older && dayOf(older.createdAt) !== dayOf(chat.createdAt);
  return {
    hasDayLine,
    hasName: isFirstOfSender || hasDayLine,
    hasTime: isFirstOfSender || hasDayLine || minuteOf(older.createdAt) !== minuteOf(chat.createdAt),
  };
}
