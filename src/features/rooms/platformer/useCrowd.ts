import { auth } from '@/session';
import { Crowd } from './Crowd';
import { useSeat } from './room/useSeat';

/** Everybody who walks about in a room: where they stand is known before the map has come. */
export const useCrowd = (roomId: number) => useSeat(() => new Crowd(roomId, auth.getState().userInfo));
