/** Frames for a `MotionView`: they make a fidget look soft and alive. */
export const breathe = [{}, { scaleX: 1.035, scaleY: 0.94 }];
