import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** Sizes of the bonus round's title, pouch and coins. */
export const TITLE_WIDTH = 0.3 * SCREEN_HEIGHT;
export const POUCH_SIZE = 0.8 * SCREEN_WIDTH;
export const COIN_SIZE = 0.16 * SCREEN_WIDTH;
