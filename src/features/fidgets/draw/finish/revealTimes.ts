import { isRarerThanCommon, type ItemInfo } from '@/api/items/records';

/** How long it takes until a capsule has flown to its place, then until its frame is drawn, then until its fidget is out. */
export const FLY_IN_MS = 250;
export const DRAW_FRAME_MS = 1000;
export const COME_OUT_MS = 500;
const GAP_MS = 300;

/**
 * The contents of the cards are rendered this long after the capsules' take-off, or later if pictures are still loading:
 * this way ten capsules start as quickly as one. The times in a `RevealPlan` count from take-off, but an animation in a
 * card counts its delay from when it is rendered: its delay is the planned time minus `CONTENT_RENDERED_AT_MS`.
 */
export const CONTENT_RENDERED_AT_MS = 100;

export interface RevealPlan {
  /** When each card shows its fidget, counted from the take-off of the capsules. */
  contentAt: readonly number[];
  /** When the last card has shown its fidget. */
  doneAt: number;
}

/** Common fidgets show at once; a frame is drawn around the rarer ones, which then show one after another. */
export function planReveal(items: readonly Pick<ItemInfo, 'rarityInfoId'>[]): RevealPlan {
  let next = FLY_IN_MS + DRAW_FRAME_MS;
  const contentAt = items.map(({ rarityInfoId }) => {
    if (!isRarerThanCommon(rarityInfoId)) return FLY_IN_MS;
    next += GAP_MS;
    return next - GAP_MS;
  });
  return { contentAt, doneAt: Math.max(...contentAt) + COME_OUT_MS };
}
