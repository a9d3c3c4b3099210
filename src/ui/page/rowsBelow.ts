import { SCREEN_HEIGHT } from '../theme';

/** The least that a page's title row takes. */
export const TITLE_ROW = 54;

/** How many rows of at least this height reach from `top` to beyond the foot of the screen. */
export const rowsBelow = (top: number, rowHeight: number) =>
  Math.max(0, Math.floor((SCREEN_HEIGHT - top) / rowHeight)) + 1;
