import { useEffect, useEffectEvent } from 'react';
import { keepTrying } from '@/platform/keepTrying';

interface LoadOptions<Play> {
  /** As in `GameRoomState`. */
  currentPlayNumber: number;
  load: () => Promise<Play | undefined>;
  /** Called with the race or the quiz; not called if the player takes part in none. */
  begin: (play: Play) => void;
}

/** Loads each race or quiz that begins in the room, and begins it on this device. */
export function useLoadedPlay<Play>({ currentPlayNumber, load, begin }: LoadOptions<Play>): void {
  const tryToBegin = useEffectEvent(async () => {
    const play = await load();
    if (play) begin(play);
  });
  useEffect(() => {
    if (currentPlayNumber === 0) return;
    const tries = keepTrying(() => tryToBegin());
    return () => tries.stop();
  }, [currentPlayNumber]);
}
