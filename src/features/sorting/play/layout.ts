import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

const scoopHeight = 0.12 * SCREEN_HEIGHT;
const scoopWidth = 2.4609 * scoopHeight;

/** A little left of the middle: its bowl is where the characters come out. It waits above the screen. */
export const SCOOP = {
  width: scoopWidth,
  height: scoopHeight,
  left: (SCREEN_WIDTH - scoopWidth) / 2 - 0.3 * scoopWidth,
} as const;

const strip = 0.07 * SCREEN_HEIGHT;
const clock = 0.8 * strip;

/** The strip along the lower edge, the clock on it, and the bar beside that. */
export const TIMER = {
  strip,
  clock,
  width: SCREEN_WIDTH - 20 - clock - 15 - 20,
  height: 0.4 * strip,
} as const;

/** The button of a half, and who belongs there. */
export const HALF = {
  button: 0.12 * SCREEN_HEIGHT,
  buttonBottom: 0.2 * SCREEN_HEIGHT,
  sample: 0.1 * SCREEN_HEIGHT,
  firstBottom: 0.4 * SCREEN_HEIGHT,
  secondBottom: 0.55 * SCREEN_HEIGHT,
} as const;
