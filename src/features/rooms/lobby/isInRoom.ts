import { RoomsAPI } from '@/api/rooms';
import { isAccepted } from '@/api/throwIfRefused';

/** Whether the player with this `uid` has a seat in the room. False also if that cannot be found out. */
export async function isInRoom(roomId: number, uid: number): Promise<boolean> {
  try {
    const answer = await RoomsAPI.getRoomsInfo({ roomId });
    return isAccepted(answer) && answer.roomUsers.some((user) => user.uid === uid);
  } catch {
    return false;
  }
}
