import { auth } from '@/session';
import { Crowd } from './Crowd';
import { useCreateAndEnter } from './room/useCreateAndEnter';

/**
 * Creates the characters in a room, and follows their positions while the screen is open. That begins before the map has
 * loaded, so that all positions are known when it appears.
 */
export const useCrowd = (roomId: number) =>
  useCreateAndEnter(() => new Crowd(roomId, auth.getState().userInfo));
