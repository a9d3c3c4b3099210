import { useDeferredValue, useEffect, useState } from 'react';
import type { MapCamera, MapPieceProps } from '@/features/platformer';
import { isInSight } from './showPiece';

/**
 * First what the window shows; the rest after `rest` milliseconds, or when `showAll` is called: a full map opens as fast
 * as an empty one.
 */
export function useInSight(camera: MapCamera, rest = 0) {
  const [isWanted, setIsWanted] = useState(rest === 0);
  const isWhole = useDeferredValue(isWanted, false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWanted(true), rest);
    return () => clearTimeout(timer);
  }, [rest]);
  return {
    isShown: (piece: MapPieceProps) => isWhole || isInSight(camera, piece),
    showAll: () => setIsWanted(true),
  };
}
