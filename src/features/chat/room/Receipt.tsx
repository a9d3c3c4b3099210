import type { BasicUserInfo } from '@/api/records';
import { CHAT_STATUS } from '@/api/chat/records';
import { ChatReadChecker } from '../messages/ChatReadChecker';
import type { Conversation } from './Conversation';
import { useConversation } from './useConversation';

/** Speaks of the newest message, also while it is on its way. */
export function Receipt({ conversation, partner }: { conversation: Conversation; partner: BasicUserInfo }) {
  const members = useConversation(conversation, (state) => state.room?.chatRoomUsers);
  const newest = useConversation(conversation, (state) =>
    state.messages?.find(({ status }) => status !== CHAT_STATUS.fail),
  );
  if (!members || !newest) return null;
  return (
    <ChatReadChecker
      lastChatInfo={{ chatRoomUsers: members, lastChat: newest }}
      otherUserInfoList={[partner]}
    />
  );
}
