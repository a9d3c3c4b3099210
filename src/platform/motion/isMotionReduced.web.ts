const wish = globalThis.matchMedia?.('(prefers-reduced-motion: reduce)');

/** Whether the player has told the device to keep still. Motions then fade by themselves; ask before all others. */
export const isMotionReduced = () => !!wish?.matches;
