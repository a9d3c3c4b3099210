import { useDeferredValue } from 'react';
import type { MapCamera, MapPieceProps } from '@/features/platformer';
import { isInSight } from './showPiece';

/** First what the window shows, the rest a moment later: a full map opens as fast as an empty one. */
export function useInSight(camera: MapCamera): (piece: MapPieceProps) => boolean {
  const isWhole = useDeferredValue(true, false);
  return (piece) => isWhole || isInSight(camera, piece);
}
