type Counts = ReadonlyMap<number, number>;

/** Counts by item id. */
export interface ItemCounts {
  shown: Counts;
  /** The counts last taken from the player's inventory. */
  read: Counts;
}

/**
 * Takes over the counts that have changed in the inventory, or returns `known` itself if none has. So a count that
 * `lowerCount` has changed stays until the inventory has a new one.
 */
export function takeCounts(known: ItemCounts, fresh: Counts): ItemCounts {
  const changed = [...fresh].filter(([id, count]) => known.read.get(id) !== count);
  if (!changed.length) return known;
  return { shown: new Map([...known.shown, ...changed]), read: new Map([...known.read, ...changed]) };
}

export function lowerCount({ shown, read }: ItemCounts, id: number, amount: number): ItemCounts {
  return { read, shown: new Map(shown).set(id, Math.max(0, (shown.get(id) ?? 0) - amount)) };
}
