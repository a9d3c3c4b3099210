import { AccessibilityInfo } from 'react-native';

let isReduced = false;
AccessibilityInfo.isReduceMotionEnabled().then(
  (answer) => (isReduced = answer),
  () => undefined,
);
AccessibilityInfo.addEventListener('reduceMotionChanged', (answer) => (isReduced = answer));

/** Whether the player has reduced motion on the device. `MotionView` then only fades; check this before other animations. */
export const isMotionReduced = () => isReduced;
