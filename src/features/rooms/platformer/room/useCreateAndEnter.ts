import { useEffect, useState } from 'react';

/** Creates a room, its chat or the like, and keeps the player in it while the screen is open. */
export function useCreateAndEnter<Seat extends { enter: () => void; leave: () => void }>(
  create: () => Seat,
): Seat {
  const [seat] = useState(create);
  useEffect(() => {
    seat.enter();
    return () => seat.leave();
  }, [seat]);
  return seat;
}
