import { expect, it } from 'vitest';
import { auth } from '../auth/store';
import { handleForegroundMessage } from './messages';
import { shownToast } from './toasts';

it('marks the chats also for a player who wants no notices of them', () => {
  handleForegroundMessage({ data: { url: 'zumple://ChatRoom?chatRoomId=7' } });
  expect(auth.getState().newChatCount).toBe(1);
  expect(shownToast.get()).toBeUndefined();
});
