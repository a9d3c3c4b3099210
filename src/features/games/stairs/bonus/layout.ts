import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

/** Sizes of the bonus round's title, pouch and coins. */
export const TITLE = 0.3 * SCREEN_HEIGHT;
export const BOX = 0.8 * SCREEN_WIDTH;
export const PIECE = 0.16 * SCREEN_WIDTH;
