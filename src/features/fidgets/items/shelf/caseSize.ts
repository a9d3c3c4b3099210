import { SCREEN_WIDTH } from '@/ui';

/** Places side by side on one board. */
export const COLUMNS = Math.floor(SCREEN_WIDTH / 88);
export const PLACE_WIDTH = 78;
export const ROW_HEIGHT = 102;
/** From the upper edge of a place down to where a toy stands. */
export const FLOOR = 79;
export const TOY_SIZE = 62;

// The case is the furniture of a shelf: a top, boards between two posts, and a foot.
export const POST_WIDTH = 14;
export const TOP_HEIGHT = 74;
export const FOOT_HEIGHT = 40;

/** `size`: how many fidgets the shelf must have places for. */
export const countBoards = (size: number) => Math.max(1, Math.ceil(size / COLUMNS));
export const caseHeight = (size: number) => TOP_HEIGHT + countBoards(size) * ROW_HEIGHT + FOOT_HEIGHT;
