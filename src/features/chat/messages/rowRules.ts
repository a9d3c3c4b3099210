import type { ChatMessage } from '@/api/chat/records';
import { dayjs, timeStampToDateTime } from '@/i18n/time';

/**
 * What stands around a message besides its content. It depends on the next older one alone, so that loading more or
 * writing on changes no other row.
 */
export function describeRow(chat: ChatMessage, older: ChatMessage | undefined) {
  const isFirstOfSender = older?.senderUid !== chat.senderUid;
  const hasDayLine = !!older && !dayjs(chat.createdAt).isSame(older.createdAt, 'day');
  return {
    hasDayLine,
    hasName: isFirstOfSender || hasDayLine,
    hasTime:
      isFirstOfSender ||
      hasDayLine ||
      timeStampToDateTime(older.createdAt) !== timeStampToDateTime(chat.createdAt),
  };
}
