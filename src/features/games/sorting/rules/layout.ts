import { SCREEN_HEIGHT } from '@/ui';

/** Width and height of a character as it drops out of the scoop at the top. It grows on its way down. */
export const CHARACTER_SIZE = 0.08 * SCREEN_HEIGHT;

/** Where characters drop out of the scoop. */
export const ENTRY_Y = 1.5 * CHARACTER_SIZE;

/** Where the first character of the line waits to be sorted. */
export const SORTING_Y = 0.6 * SCREEN_HEIGHT;

/** How fast characters fall, in points a millisecond. */
export const FALL_SPEED = (0.9 * SCREEN_HEIGHT) / 1000;
