import { useCreateAndEnter } from '@/features/rooms/platformer';
import { useValue } from '@/platform/useValue';
import { auth } from '@/session';
import { ownNameOf } from '@/ui/players';
import { RoomTalk } from './RoomTalk';

function startTalk(roomId: number) {
  const { userInfo } = auth.getState();
  const { uid, username } = userInfo;
  return new RoomTalk(roomId, { uid, username, displayName: ownNameOf(userInfo) });
}

/**
 * Follows what is said in a room while the screen is open. Returns the talk, with which the player speaks, and every
 * player's latest words.
 */
export function useRoomTalk(roomId: number) {
  const talk = useCreateAndEnter(() => startTalk(roomId));
  return [talk, useValue(talk.words)] as const;
}
