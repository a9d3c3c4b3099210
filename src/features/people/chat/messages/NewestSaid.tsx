import { CHAT_TYPE, type ChatMessage } from '@/api/chat/records';
import { i18n } from '@/i18n';
import { Announcement } from '@/platform/Announcement';
import { isOffensive } from './rowRules';

/** Lets a phone's screen reader say what the partner writes while the chat is open. Browsers do so for the role "log". */
export function NewestSaid({ newest, partnerUid }: { newest: ChatMessage | undefined; partnerUid: number }) {
  const isNews = newest?.senderUid === partnerUid && !isOffensive(newest);
  const words = newest?.type === CHAT_TYPE.emoticon ? i18n.t('ChatEmoticon') : newest?.content;
  return <Announcement text={(isNews && words) || ''} />;
}
