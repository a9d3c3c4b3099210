import { CHARACTER_WIDTH, GOAL_SIZE } from '../../../../src/api/plays/protocol.ts';

/** A step of a race course. Characters stand on it `y` above the ground; `size` says how wide it is. */
interface CourseStep {
  x: number;
  y: number;
  size: StepSize;
}

export const STEP_WIDTHS = { s: 130, m: 220, l: 340 } as const;
type StepSize = keyof typeof STEP_WIDTHS;

/**
 * From the end of one step to the next: how far, how much higher, and how wide the next one is. With `net`, a step below
 * the gap catches players who fall. With `ladder`, small steps lead from the ground up to the next one.
 */
export type Stride = readonly [gap: number, rise: number, size: StepSize, below?: 'net' | 'ladder'];

export interface RaceCourse {
  width: number;
  height: number;
  start: { x: number; y: number };
  /** The lower left corner of the goal, a square of `GOAL_SIZE`. */
  goal: { x: number; y: number };
  steps: readonly CourseStep[];
}

const START = 200;
/** How far a net lies below the step before the gap: a player can jump back up from it. */
const NET_BELOW = 170;
/** The greatest height from one step of a ladder to the next. */
const RUNG = 170;
/** How much of the map lies above the foot of the goal. */
const SKY = 900;

/** A way up, from the ground to the goal on its last step. `firstStep` is the `x` at which the first stride begins. */
export function layCourse(firstStep: number, strides: readonly Stride[]): RaceCourse {
  const steps: CourseStep[] = [];
  let [end, y] = [firstStep, 0];
  let left = 0;
  for (const [gap, rise, size, below] of strides) {
    if (below === 'net')
      steps.push({ x: end + gap / 2 - STEP_WIDTHS.m / 2, y: Math.max(0, y - NET_BELOW), size: 'm' });
    left = end + gap;
    y += rise;
    end = left + STEP_WIDTHS[size];
    if (below === 'ladder') steps.push(...ladder(left, y));
    steps.push({ x: left, y, size });
  }
  return {
    width: end + CHARACTER_WIDTH,
    height: y + SKY,
    start: { x: START, y: 0 },
    goal: { x: end - GOAL_SIZE, y },
    steps: steps.filter((step) => step.y > 0),
  };
}

/** Small steps, alternately left and right, from the ground up to just below `top`. */
function ladder(x: number, top: number): CourseStep[] {
  const count = Math.ceil(top / RUNG) - 1;
  return Array.from({ length: count }, (_, at) => ({
    x: x + (at % 2) * 150 - 20,
    y: Math.round((top * (at + 1)) / (count + 1)),
    size: 's' as const,
  }));
}
