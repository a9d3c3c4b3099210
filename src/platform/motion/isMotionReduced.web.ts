const wish = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

/** Whether the player has reduced motion on the device. `MotionView` then only fades; check this before other animations. */
export const isMotionReduced = () => !!wish?.matches;
