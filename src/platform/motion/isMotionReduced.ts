import { AccessibilityInfo } from 'react-native';

let isReduced = false;
AccessibilityInfo.isReduceMotionEnabled().then(
  (answer) => (isReduced = answer),
  () => undefined,
);
AccessibilityInfo.addEventListener('reduceMotionChanged', (answer) => (isReduced = answer));

/** Whether the player has told the device to keep still. Motions then fade by themselves; ask before all others. */
export const isMotionReduced = () => isReduced;
