type Counts = ReadonlyMap<number, number>;

/** Counts by item id. */
export interface ItemCounts {
  /** Lower than in the inventory when the player has spent some and the back end has not sent the new count yet. */
  shown: Counts;
  /** The counts last taken from the player's inventory. */
  inInventory: Counts;
}

/** Takes over only the counts that have changed in the inventory. Returns `known` itself if none has. */
export function mergeChangedCounts(known: ItemCounts, fresh: Counts): ItemCounts {
  const changed = [...fresh].filter(([id, count]) => known.inInventory.get(id) !== count);
  if (!changed.length) return known;
  return {
    shown: new Map([...known.shown, ...changed]),
    inInventory: new Map([...known.inInventory, ...changed]),
  };
}

/** Shows at once that the player has spent some of an item. */
export function lowerCount({ shown, inInventory }: ItemCounts, id: number, amount: number): ItemCounts {
  return { inInventory, shown: new Map(shown).set(id, Math.max(0, (shown.get(id) ?? 0) - amount)) };
}
