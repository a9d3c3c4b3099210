import { useEffect, useEffectEvent } from 'react';
import { keepTrying } from '@/platform/keepTrying';
import type { PlayRequests } from './PlayRequests';

interface LoadOptions<Play extends { id: number }> {
  roomId: number;
  /** As in `GameRoomState`. */
  currentPlayNumber: number;
  requests: PlayRequests<Play>;
  begin: (play: Play) => void;
}

/** Loads each race or quiz that begins in the room, and begins it on this device if the player takes part. */
export function useLoadedPlay<Play extends { id: number }>({
  roomId,
  currentPlayNumber,
  requests,
  begin,
}: LoadOptions<Play>): void {
  const beginHere = useEffectEvent(begin);
  useEffect(() => {
    if (currentPlayNumber === 0) return;
    let isCurrent = true;
    const tries = keepTrying(async () => {
      const play = await requests.load(roomId);
      // On a slow connection, the play may have ended before this answer came.
      if (play && isCurrent) beginHere(play);
    });
    return () => {
      isCurrent = false;
      tries.stop();
    };
  }, [currentPlayNumber, requests, roomId]);
}
