import type { ItemInfo } from '@/api/items/records';

/** A fidget, and how many of it the player owns: 0 if they only had it earlier, -1 if they never had it. */
export type FidgetToShow = ItemInfo & { count: number };
