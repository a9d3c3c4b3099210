import type { UserItemCount } from '@/api/items/records';

export interface ItemsAway {
  itemId: number;
  amount: number;
}

/** What is left in the strip while `away` holds the rest. */
export function itemsLeft(
  owned: readonly UserItemCount[],
  away: readonly ItemsAway[],
): readonly UserItemCount[] {
  if (away.length === 0) return owned;
  const taken = new Map<number, number>();
  for (const { itemId, amount } of away) taken.set(itemId, (taken.get(itemId) ?? 0) + amount);
  return owned.flatMap((entry) => {
    const units = taken.get(entry.itemId);
    if (!units) return [entry];
    return entry.count > units ? [{ ...entry, count: entry.count - units }] : [];
  });
}
