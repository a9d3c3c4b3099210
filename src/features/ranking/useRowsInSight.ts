import { useState } from 'react';
import { SCREEN_HEIGHT } from '@/ui';

/** The strip of winners, and that of fidgets above the rows. */
const STRIPS = 138;
const ROW = 70;

/**
 * Of a ranking at the foot of a hub: rows below the screen's edge are drawn as soon as the player scrolls. `above` is how much
 * of the hub's height its pictures and doors take.
 */
export function useRowsInSight(above: number) {
  const [hasScrolled, setHasScrolled] = useState(false);
  const rows = Math.max(1, Math.ceil((SCREEN_HEIGHT - above - STRIPS) / ROW));
  const handleScroll = () => setHasScrolled(true);
  return [hasScrolled ? undefined : rows, handleScroll] as const;
}
