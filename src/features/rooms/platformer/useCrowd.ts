import { useEffect, useState } from 'react';
import { auth } from '@/session';
import { Crowd } from './Crowd';

/** Everybody who walks about in a room, for as long as the screen is open: where they stand is known before the map has come. */
export function useCrowd(roomId: number): Crowd {
  const [crowd] = useState(() => new Crowd(roomId, auth.getState().userInfo));
  useEffect(() => {
    crowd.enter();
    return () => crowd.leave();
  }, [crowd]);
  return crowd;
}
