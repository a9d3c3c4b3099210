import { auth } from '@/session';
import { Crowd } from './Crowd';
import { useSeat } from './room/useSeat';

/** The characters in a room. Their positions are followed from the start, so that they are known when the map has loaded. */
export const useCrowd = (roomId: number) => useSeat(() => new Crowd(roomId, auth.getState().userInfo));
