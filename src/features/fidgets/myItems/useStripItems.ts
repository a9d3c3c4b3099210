import { useMemo } from 'react';
import { useAuth } from '@/session';
import { itemsLeft, type ItemsAway } from './itemsLeft';

/**
 * The player's fidgets without those that lie elsewhere on the screen, as the strip takes them. What is offered leaves
 * the strip at once, however often the session's list comes anew meanwhile, and is back when `away` no longer has it.
 */
export function useStripItems(away: readonly ItemsAway[]) {
  const owned = useAuth((state) => state.userItemCounts);
  return useMemo(() => itemsLeft(owned, away), [owned, away]);
}
