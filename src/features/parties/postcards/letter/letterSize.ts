import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** As wide as the phone allows, but never so high that a reply and its button don't fit. */
const CARD_WIDTH = Math.min(0.95 * SCREEN_WIDTH, 0.5 * SCREEN_HEIGHT);

/** A share of the postcard's width, in points: everything on a postcard is measured by it. */
export const onCard = (share: number) => share * CARD_WIDTH;

export const CARD = { width: onCard(1), height: onCard(0.69) };

/** Where the words stand, on the left half of the paper; the right half has stamp and address. */
export const WORDS = { left: onCard(0.075), top: onCard(0.115), width: onCard(0.49), height: onCard(0.43) };

/** The postal number, inside the striped edge. */
export const NUMBER = { right: onCard(0.065), top: onCard(0.55) };

/** The stamp shows the fidget to which the postcard is sent. */
export const STAMP = { right: onCard(0.075), top: onCard(0.2), size: onCard(0.29) };

/** In the list of winners, this column of a postcard shows its number and who wrote it, in place of a stamp. */
export const SENDER = { left: onCard(0.635), width: onCard(0.3) };
