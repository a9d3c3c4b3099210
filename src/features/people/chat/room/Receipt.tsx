import type { BasicUserInfo } from '@/api/records';
import { CHAT_STATUS } from '@/api/chat/records';
import { ChatReadChecker } from '../messages/ChatReadChecker';
import type { Conversation } from './Conversation';
import { useConversation } from './useConversation';

/** Speaks of the newest message, also while it is on its way. */
export function Receipt({ conversation, partner }: { conversation: Conversation; partner: BasicUserInfo }) {
  const members = useConversation(conversation, (state) => state.room?.chatRoomUsers);
  const newest = useConversation(conversation, (state) => state.messages?.[0]);
  // Under a message that was not sent it would speak of another one.
  if (!members || !newest || newest.status === CHAT_STATUS.fail) return null;
  return (
    <ChatReadChecker
      lastChatInfo={{ chatRoomUsers: members, lastChat: newest }}
      otherUserInfoList={[partner]}
    />
  );
}
