import { SCREEN_HEIGHT } from '../theme';

/** The smallest height of a page's title row. */
export const TITLE_ROW = 54;

/** How many rows a list needs to fill the screen below `top`. `rowHeight`: the least height of a row. */
export const countRowsBelow = (top: number, rowHeight: number) =>
  Math.max(0, Math.floor((SCREEN_HEIGHT - top) / rowHeight)) + 1;
