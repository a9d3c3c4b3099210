import type { ChatMessage } from '@/api/chat/records';
import { timeStampToDateTime } from '@/i18n/time';

const DAY_MS = 86_400_000;

/**
 * What stands around a message besides its content. It depends on the next older one alone, so that loading more or
 * writing on changes no other row.
 */
export function describeRow(chat: ChatMessage, older: ChatMessage | undefined) {
  const isFirstOfSender = older?.senderUid !== chat.senderUid;
  const hasDayLine = !!older && chat.createdAt - older.createdAt > DAY_MS;
  return {
    hasDayLine,
    hasName: isFirstOfSender || hasDayLine,
    hasTime: isFirstOfSender || timeStampToDateTime(older.createdAt) !== timeStampToDateTime(chat.createdAt),
  };
}
