import { useMemo } from 'react';
import { useAuth } from '@/session';
import { itemsLeft, type ItemsAway } from './itemsLeft';

/**
 * The player's fidgets to choose from, without those in `away`, which are elsewhere on the screen, such as in a trade
 * offer. They stay left out when the player's fidgets are loaded again.
 */
export function useItemsWithout(away: readonly ItemsAway[]) {
  const owned = useAuth((state) => state.userItemCounts);
  return useMemo(() => itemsLeft(owned, away), [owned, away]);
}
