import type { ItemInfo } from '@/api/items/records';

/** A fidget as it came out of the machine. */
export interface DrawnItem extends ItemInfo {
  /** The player has never owned it before this draw. */
  isNew: boolean;
}

/** Drawn fidgets in the order in which they are shown. `inventoryMap` holds what the player owned before the draw. */
export const listDrawnItems = (
  drawedItems: readonly ItemInfo[],
  inventoryMap: ReadonlyMap<number, unknown>,
): DrawnItem[] =>
  drawedItems.map((item) => ({ ...item, isNew: !inventoryMap.has(item.id) })).sort((a, b) => a.id - b.id);
