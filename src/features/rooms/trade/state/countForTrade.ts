import { auth } from '@/session';

/** How many of a fidget can be put on a table; 0 while the player's fidgets are not loaded. */
export function countForTrade(itemId: number): number {
  const { userItemsProgress, userInventoryMap } = auth.getState();
  return userItemsProgress.canTrade ? (userInventoryMap.get(itemId)?.count ?? 0) : 0;
}
