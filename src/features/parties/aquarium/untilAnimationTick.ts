/** The aquarium's animations start only at common moments, every 500 ms: browsers redraw the whole screen at each start. */
export const ANIMATION_TICK_MS = 500;

/** The milliseconds from now to the first common moment after `pause` milliseconds have passed. */
export const untilAnimationTick = (pause = 0) =>
  pause + ANIMATION_TICK_MS - ((Date.now() + pause) % ANIMATION_TICK_MS);
