import { LostConnection } from '@/api/lostConnection';
import { RoomsAPI } from '@/api/rooms';
import { auth } from '@/session';
import { freeSeatOnError } from './createSeatRelease';
import { isInRoom } from './isInRoom';

/** Lets the player into a room. False if it is full, or its game has begun. `freeSeat`: what `createSeatRelease` returns. */
export async function takeSeat(roomId: number, freeSeat: () => void): Promise<boolean> {
  const isSeated = () => isInRoom(roomId, auth.getState().userInfo.uid);
  try {
    const { statusCode } = await RoomsAPI.enterRoom({ roomId });
    // After a reload of the page, the player may still have a seat: some back ends let nobody in twice.
    return statusCode === 201 || (await isSeated());
  } catch (error) {
    // Perhaps only the answer was lost. A `LostConnection` comes after several tries: the player need not wait for one more.
    const hasEntered = !(error instanceof LostConnection) && (await isSeated());
    return hasEntered || freeSeatOnError(freeSeat)(error);
  }
}
