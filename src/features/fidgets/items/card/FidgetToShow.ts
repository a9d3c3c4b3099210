import type { ItemInfo } from '@/api/items/records';

/** A fidget with how many of it the player owns: 0 when it was owned before, below 0 when never. */
export type FidgetToShow = ItemInfo & { count: number };
