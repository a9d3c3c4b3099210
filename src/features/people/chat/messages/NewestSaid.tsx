import { useState } from 'react';
import { CHAT_TYPE, type ChatMessage } from '@/api/chat/records';
import { i18n } from '@/i18n';
import { Announcement } from '@/platform/Announcement';
import { isOffensive } from './rowRules';

/** Lets a phone's screen reader say what the partner writes while the chat is open. Browsers do so for the role "log". */
export function NewestSaid({ newest, partnerUid }: { newest: ChatMessage | undefined; partnerUid: number }) {
  const [openedAt] = useState(newest?.createdAt);
  const isNews = newest?.senderUid === partnerUid && newest.createdAt !== openedAt && !isOffensive(newest);
  const words = newest?.type === CHAT_TYPE.emoticon ? i18n.t('ChatEmoticon') : newest?.content;
  // The `key` lets it say a second sticker, too: its words are the same.
  return <Announcement key={newest?.createdAt} text={(isNews && words) || ''} isAlert />;
}
