import type { UserItemCount } from '@/api/items/records';

/** How many of a fidget the player owns: 0 when it was owned before, -1 when never. */
export const countOwned = (inventoryMap: ReadonlyMap<number, UserItemCount>, itemId: number) =>
  inventoryMap.get(itemId)?.count ?? -1;
