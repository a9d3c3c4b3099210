import { InviteAPI, type InviteInfo } from '@/api/invite';
import { RoomsAPI } from '@/api/rooms';
import { RoomType } from '@/api/rooms/records';
import { shownToast } from '@/session';
import { openTradeRoom } from '../openRoom';

/** False when the room has been taken or left meanwhile. The invitation is answered in every case. */
export async function acceptInvite({ id, room }: InviteInfo): Promise<boolean> {
  const { statusCode } = await RoomsAPI.enterRoom({ roomId: room.id });
  // Whoever is in must not be kept out by this: the friend waits at the table.
  await InviteAPI.acceptInvite({ inviteId: id }).catch((error: unknown) =>
    console.log('The invitation stays in the list:', error),
  );
  if (statusCode !== 201) return false;
  // It may still say that a friend waits, over the table at which both sit.
  shownToast.set(undefined);
  await openTradeRoom(room, RoomType.Private);
  return true;
}
