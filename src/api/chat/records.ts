import type { Endpoint } from '../records';

export interface ChatEndpoints {
  'POST /chat/room': Endpoint<{ targetUserUid: number }, { chatRoom: { id: number }; isCreated: boolean }>;
  /** The receiver's phone shows `chat`, the beginning of the message. */
  'POST /chat/chatPushNotification': Endpoint<{
    targetUserUid: number;
    requestSenderUsername: string;
    chatRoomInfo: { chatRoomId: string | number; chat: string };
  }>;
}
