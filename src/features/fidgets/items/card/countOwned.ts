import type { UserItemCount } from '@/api/items/records';

/** How many of a fidget the player owns: 0 if they have none left, -1 if they never had one. */
export const countOwned = (inventoryMap: ReadonlyMap<number, UserItemCount>, itemId: number) =>
  inventoryMap.get(itemId)?.count ?? -1;
