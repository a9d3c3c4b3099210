import { isRarerThanCommon, RARITY_INFO_ID, RARITY_ORDER_INDEX } from '@/api/items/records';
import { FLY_IN_MS } from './revealTimes';

const { RARE, EPIC, UNIQUE, LEGENDARY } = RARITY_INFO_ID;
/** Limited and fairy fidgets are not on it: their colour comes after all of these. */
const LADDER = [RARE, EPIC, UNIQUE, LEGENDARY];

export interface Rung {
  rarityInfoId: RARITY_INFO_ID;
  /** When the capsule takes this colour, in milliseconds from its take-off. */
  at: number;
}

/**
 * A capsule does not show at once how rare its fidget is: it climbs from colour to colour, and the player hopes for one
 * more. The last colour is the fidget's own. At `contentAt` the fidget itself appears.
 */
export function planClimb(rarityInfoId: RARITY_INFO_ID, contentAt: number): Rung[] {
  if (!isRarerThanCommon(rarityInfoId)) return [];
  const place = LADDER.indexOf(rarityInfoId);
  const rungs = place < 0 ? [...LADDER, rarityInfoId] : LADDER.slice(0, place + 1);
  const step = (contentAt - FLY_IN_MS) / (rungs.length + 1);
  return rungs.map((id, index) => ({ rarityInfoId: id, at: Math.round(FLY_IN_MS + step * (index + 1)) }));
}

/** Rare enough for the whole screen to celebrate. A rarity that the app does not know counts as common: 6. */
export const isLegendaryOrRarer = (item: { rarityInfoId: RARITY_INFO_ID }) =>
  (RARITY_ORDER_INDEX[item.rarityInfoId] ?? 6) <= (RARITY_ORDER_INDEX[LEGENDARY] ?? 0);

/** Returns the index of the rarest fidget of a draw, the first if there are several. */
export function findRarestIndex(items: readonly { rarityInfoId: RARITY_INFO_ID }[]): number {
  const ranks = items.map(({ rarityInfoId }) => RARITY_ORDER_INDEX[rarityInfoId] ?? 6);
  return ranks.indexOf(Math.min(...ranks));
}
