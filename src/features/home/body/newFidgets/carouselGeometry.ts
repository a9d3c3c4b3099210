import { SCREEN_WIDTH } from '@/ui';

/** A page is half as wide as the screen and rests in the screen's middle. The pages beside it show at the edges. */
export const PAGE_WIDTH = 0.5 * SCREEN_WIDTH;
export const PAGE_HEIGHT = 0.75 * PAGE_WIDTH;
export const GAP = 0.03 * SCREEN_WIDTH;
/** Together with a `GAP`, the free space that lets the first and the last page rest in the middle. */
export const SIDE_INSET = 0.22 * SCREEN_WIDTH;
export const STEP = PAGE_WIDTH + GAP;
