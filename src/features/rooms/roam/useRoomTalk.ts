import { useSeat } from '@/features/rooms/platformer';
import { useValue } from '@/platform/useValue';
import { auth } from '@/session';
import { RoomTalk } from './RoomTalk';

function startTalk(roomId: number) {
  const { uid, username, userProfileInfo } = auth.getState().userInfo;
  return new RoomTalk(roomId, {
    uid,
    username,
    displayName: userProfileInfo?.displayName || `@${username}`,
  });
}

/** What is said in a room for as long as the screen is open, and each player's latest words. */
export function useRoomTalk(roomId: number) {
  const talk = useSeat(() => startTalk(roomId));
  return [talk, useValue(talk.words)] as const;
}
