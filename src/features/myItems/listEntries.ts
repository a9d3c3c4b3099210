import type { UserInventoryInfo } from '@/api/inventories';
import type { UserItemCount } from '@/api/items/records';

export type ItemMap = ReadonlyMap<number, UserItemCount>;

export const toItemMap = (items: readonly UserItemCount[]): ItemMap =>
  new Map(items.map((entry) => [entry.itemId, entry]));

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
