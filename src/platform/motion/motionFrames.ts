import type { MotionFrame, MotionViewProps } from './contract';

export type FullFrame = Required<MotionFrame>;

const REST = { x: 0, y: 0, scale: 1, scaleX: 1, scaleY: 1, rotation: 0, opacity: 1 };

export const fillFrames = (frames: readonly MotionFrame[]): FullFrame[] =>
  frames.map((frame, i) => ({ at: i / Math.max(1, frames.length - 1), ...REST, ...frame }));

/** The two handles of each curve. */
export const CURVES: Record<
  NonNullable<MotionViewProps['easing']>,
  readonly [number, number, number, number]
> = {
  linear: [0, 0, 1, 1],
  ease: [0.42, 0, 0.58, 1],
  springy: [0.3, 1.6, 0.5, 1],
};
