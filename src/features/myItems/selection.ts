import type { UserItemCount } from '@/api/items/records';
import type { ItemMap } from './listEntries';

export interface Selection {
  items: readonly UserItemCount[];
  map: ItemMap;
}

export const toItemMap = (items: readonly UserItemCount[]): ItemMap =>
  new Map(items.map((entry) => [entry.itemId, entry]));

const select = (items: readonly UserItemCount[]): Selection => ({ items, map: toItemMap(items) });

/** Nothing when the list holds fewer: its own entry decides, not an older copy of it. */
export function take({ items, map }: Selection, itemId: number, amount: number): Selection | undefined {
  if ((map.get(itemId)?.count ?? 0) < amount) return undefined;
  const less = items.map((entry) =>
    entry.itemId === itemId ? { ...entry, count: entry.count - amount } : entry,
  );
  return select(less.filter(({ count }) => count > 0));
}

/** An entry that was used up comes back at the end of the list. */
export function giveBack(
  { items, map }: Selection,
  itemId: number,
  amount: number,
  record: UserItemCount | undefined,
): Selection | undefined {
  if (map.has(itemId)) {
    return select(
      items.map((entry) => (entry.itemId === itemId ? { ...entry, count: entry.count + amount } : entry)),
    );
  }
  return record && select([...items, { ...record, count: amount }]);
}
