import { UserCollectionItemStatus } from '@/api/collections/records';
import type { UserItemCount } from '@/api/items/records';

/** How many the player owns: 0 when it was owned before, -1 when never. */
export const countOwned = (inventoryMap: ReadonlyMap<number, UserItemCount>, itemId: number) =>
  inventoryMap.get(itemId)?.count ?? -1;

export function standingOf(count: number): UserCollectionItemStatus {
  if (count > 0) return UserCollectionItemStatus.OWNED;
  return count < 0 ? UserCollectionItemStatus.UNKNOWN : UserCollectionItemStatus.NOT_OWNED;
}
