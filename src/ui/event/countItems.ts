type Counts = ReadonlyMap<number, number>;

/** Counts by item id. */
export interface ItemCounts {
  /** Lower than in the inventory when the player has spent some and the back end has not sent the new count yet. */
  shown: Counts;
  /** The counts last taken from the player's inventory. */
  read: Counts;
}

/** Takes over only the counts that have changed in the inventory. Returns `known` itself if none has. */
export function takeCounts(known: ItemCounts, fresh: Counts): ItemCounts {
  const changed = [...fresh].filter(([id, count]) => known.read.get(id) !== count);
  if (!changed.length) return known;
  return { shown: new Map([...known.shown, ...changed]), read: new Map([...known.read, ...changed]) };
}

/** Shows at once that the player has spent some of an item. */
export function lowerCount({ shown, read }: ItemCounts, id: number, amount: number): ItemCounts {
  return { read, shown: new Map(shown).set(id, Math.max(0, (shown.get(id) ?? 0) - amount)) };
}
