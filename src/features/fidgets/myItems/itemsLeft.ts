import type { UserItemCount } from '@/api/items/records';

export interface ItemsAway {
  itemId: number;
  amount: number;
}

/** The player's fidgets without those in `away`, which are elsewhere on the screen, such as in a trade offer. */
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
