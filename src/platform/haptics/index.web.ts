import { log } from '../log';
import type { HapticPattern, Haptics } from './contract';

export type { HapticPattern, Haptics } from './contract';

const MILLISECONDS: Record<HapticPattern, number> = {
  impactLight: 8,
  impactMedium: 15,
  impactHeavy: 25,
  effectTick: 5,
};

export const haptics: Haptics = {
  trigger(pattern) {
    log('haptics', pattern);
    // Browsers complain about a buzz before the first tap.
    if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(MILLISECONDS[pattern]);
  },
};
