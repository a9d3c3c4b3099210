import { auth } from '@/session';
import { Crowd } from './Crowd';
import { useEntered } from './room/useEntered';

/** The characters in a room. Their positions are followed from the start, so that they are known when the map has loaded. */
export const useCrowd = (roomId: number) => useEntered(() => new Crowd(roomId, auth.getState().userInfo));
