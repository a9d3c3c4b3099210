import { layCourse, type RaceCourse } from './RaceCourse.ts';

// `layCourse` gets the `x` of the first step. Then each line is a step: the gap before it, how much higher it is than the
// step before it, its width (s, m or l), and what helps players who fall there. The goal stands on the last step.

/** Broad steps, and nearly everywhere something that catches players who fall. */
export const dessert = layCourse(700, [
  [0, 100, 'l'],
  [50, 100, 'l'],
  [60, 110, 'm', 'net'],
  [70, 120, 'm', 'net'],
  [90, 0, 'l', 'ladder'],
  [100, 0, 'm', 'net'],
  [90, 120, 'l', 'net'],
  [70, 130, 'm'],
  [80, 130, 'm', 'ladder'],
  [110, 0, 'l', 'net'],
  [110, 60, 'm', 'net'],
  [80, 140, 'm'],
  [80, 140, 's', 'net'],
  [90, 140, 'm', 'net'],
  [90, 140, 'l'],
  [100, 0, 'm', 'net'],
  [90, 150, 's', 'net'],
  [80, 100, 'l', 'net'],
  [0, 0, 'l'],
]);

/** Long climbs, then wide level steps to run along. Fewer nets than in `dessert` catch players who fall. */
export const snow = layCourse(900, [
  [0, 130, 's'],
  [60, 150, 's'],
  [60, 150, 's', 'net'],
  [60, 150, 'm'],
  [110, 0, 'l', 'net'],
  [120, -60, 'l'],
  [120, -60, 'm', 'net'],
  [100, 100, 'm', 'ladder'],
  [60, 170, 's'],
  [60, 170, 's'],
  [60, 170, 'm', 'net'],
  [120, 0, 'l'],
  [125, -80, 'l', 'ladder'],
  [125, 0, 's', 'net'],
  [110, 60, 's', 'net'],
  [110, 60, 's'],
  [70, 170, 'm', 'net'],
  [60, 180, 's'],
  [60, 180, 'm', 'net'],
  [120, 0, 'l', 'net'],
  [60, 150, 'l', 'net'],
  [0, 0, 'm'],
]);

/** Small steps: one jump leads straight to the next. */
export const seaside = layCourse(700, [
  [0, 90, 's'],
  [100, 60, 's'],
  [110, 60, 's'],
  [110, 60, 's', 'net'],
  [115, 40, 's'],
  [115, 40, 'm', 'ladder'],
  [70, 180, 's'],
  [120, 0, 's', 'net'],
  [120, 0, 's'],
  [120, 0, 's', 'net'],
  [120, 60, 'l', 'ladder'],
  [80, 160, 's'],
  [80, 160, 's', 'net'],
  [125, 0, 's'],
  [125, 0, 'm', 'net'],
  [110, 80, 's'],
  [110, 80, 's', 'net'],
  [110, 80, 's'],
  [110, 80, 'm', 'net'],
  [60, 190, 's', 'net'],
  [125, -60, 's'],
  [125, 60, 's', 'net'],
  [125, 0, 's'],
  [90, 160, 'l', 'net'],
  [0, 0, 'l'],
]);

/** Short and flat, for quick tests of what comes before and after a race. */
export const short: RaceCourse = {
  width: 1600,
  height: 1400,
  start: { x: 200, y: 0 },
  goal: { x: 1000, y: 0 },
  steps: [],
};
