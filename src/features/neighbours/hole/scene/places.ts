import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

const BLACKHOLE_VERTICAL_OFFSET = 0.07 * SCREEN_HEIGHT;
export const HOLE_SIZE = 0.4 * SCREEN_HEIGHT;
/** The middle of the hole. */
export const HOLE = { x: SCREEN_WIDTH / 2, y: SCREEN_HEIGHT / 2 - BLACKHOLE_VERTICAL_OFFSET };
