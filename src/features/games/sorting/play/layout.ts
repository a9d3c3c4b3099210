import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { sizeFootBar } from '@/ui/game';

const scoopHeight = 0.12 * SCREEN_HEIGHT;
const scoopWidth = 2.4609 * scoopHeight;

/** The scoop comes down from above the screen, a little left of the middle: so characters seem to fall out of its bowl. */
export const SCOOP = {
  width: scoopWidth,
  height: scoopHeight,
  left: (SCREEN_WIDTH - scoopWidth) / 2 - 0.3 * scoopWidth,
} as const;

/** The strip with the time at the lower edge. */
export const TIMER = sizeFootBar(0.07 * SCREEN_HEIGHT);

/** Sizes and places in one half of the screen: its button, and the samples of the characters that belong there. */
export const HALF_LAYOUT = {
  button: 0.12 * SCREEN_HEIGHT,
  buttonBottom: 0.2 * SCREEN_HEIGHT,
  sample: 0.1 * SCREEN_HEIGHT,
  firstSampleBottom: 0.4 * SCREEN_HEIGHT,
  secondSampleBottom: 0.55 * SCREEN_HEIGHT,
} as const;
