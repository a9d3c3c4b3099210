import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** As wide as the phone allows, but never so high that a reply and its button don't fit. */
const CARD_WIDTH = Math.min(0.95 * SCREEN_WIDTH, 0.5 * SCREEN_HEIGHT);

/** A share of the postcard's width, in points: everything on a postcard is measured by it. */
export const ofCardWidth = (share: number) => share * CARD_WIDTH;

export const CARD = { width: ofCardWidth(1), height: ofCardWidth(0.69) };

/** The message, on the left half of the paper; the right half has the stamp and the postcard's number. */
export const WORDS = {
  left: ofCardWidth(0.075),
  top: ofCardWidth(0.115),
  width: ofCardWidth(0.49),
  height: ofCardWidth(0.43),
};

/** The postcard's number, inside the striped edge. */
export const NUMBER_PLACE = { right: ofCardWidth(0.065), top: ofCardWidth(0.55) };

/** The stamp shows the fidget to which the postcard is sent. */
export const STAMP = { right: ofCardWidth(0.075), top: ofCardWidth(0.2), size: ofCardWidth(0.29) };

/** In the list of winners, this column of a postcard shows its number and who wrote it, in place of a stamp. */
export const SENDER = { left: ofCardWidth(0.635), width: ofCardWidth(0.3) };
