import { frameSize } from '@/platform/frame';

/**
 * Read once at start-up: styles are calculated from these sizes when their files load, and never again. `WINDOW_HEIGHT` leaves
 * out the system's bars.
 */
export const { SCREEN_WIDTH, SCREEN_HEIGHT, WINDOW_HEIGHT } = frameSize;
export const HEIGHT_RATIO_PER_WIDTH = SCREEN_HEIGHT / SCREEN_WIDTH;
export const WIDTH_RATIO_PER_HEIGHT = SCREEN_WIDTH / SCREEN_HEIGHT;
