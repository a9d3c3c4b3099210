/** The two handles of each curve. */
const CURVES = {
  linear: [0, 0, 1, 1],
  ease: [0.42, 0, 0.58, 1],
  cubicIn: [0.32, 0, 0.67, 0],
  cubicOut: [0.33, 1, 0.68, 1],
  cubicInOut: [0.65, 0, 0.35, 1],
  springy: [0.3, 1.6, 0.5, 1],
} as const;

type Handles = readonly [x1: number, y1: number, x2: number, y2: number];

/** "springy" goes a little too far and comes back. Any other curve is given by its handles, as `cubic-bezier` has them. */
export type MotionEasing = keyof typeof CURVES | Handles;

export const toHandles = (easing: MotionEasing): Handles =>
  typeof easing === 'string' ? CURVES[easing] : easing;

/** The curve as styles and animations in browsers have it. */
export const toStyle = (easing: MotionEasing) => `cubic-bezier(${toHandles(easing).join()})`;

/**
 * The x or the y of a Bézier curve from 0 to 1 at the parameter `at`; `first` and `second` are the same coordinate of its
 * handles.
 */
export const bend = (first: number, second: number, at: number) =>
  3 * (1 - at) ** 2 * at * first + 3 * (1 - at) * at ** 2 * second + at ** 3;
