import { frameSize } from '@/platform/frame';

/** Read once at start-up: style tables are built from these when their files load and never change. */
export const { SCREEN_WIDTH, SCREEN_HEIGHT, WINDOW_HEIGHT } = frameSize;
export const HEIGHT_RATIO_PER_WIDTH = SCREEN_HEIGHT / SCREEN_WIDTH;
export const WIDTH_RATIO_PER_HEIGHT = SCREEN_WIDTH / SCREEN_HEIGHT;
