import type { UserInventoryInfo } from '@/api/inventories';
import type { UserItemCount } from '@/api/items/records';

export type ItemMap = Pick<ReadonlyMap<number, UserItemCount>, 'get'>;

/** Searches when it is asked: a shelf wants a handful, and a real map of thousands would be built at every put. */
export const toItemMap = (items: readonly UserItemCount[]): ItemMap => ({
  get: (itemId) => items.find((entry) => entry.itemId === itemId),
});

/** What the strip shows: all in their order or the other way round, or what is left of one display shelf. */
export function listEntries(
  myItems: readonly UserItemCount[],
  held: ItemMap,
  shelf: UserInventoryInfo | undefined,
  isReversed: boolean,
): readonly UserItemCount[] {
  if (!shelf) return isReversed ? myItems.toReversed() : myItems;
  return shelf.userInventoryItems.flatMap(({ itemId }) => {
    const entry = held.get(itemId);
    return entry && entry.count > 0 ? [entry] : [];
  });
}
