import type { MotionFrame } from '@/platform/motion';

type Track = Exclude<keyof MotionFrame, 'at'>;

/**
 * The frames of a motion in which each property runs through its own values at even intervals, such as a shake:
 * `keyPoints({ x: [0, -10, 10, -10, 10, -10, 0], y: [0, -10, 10, -10, 0], scale: [1, 1.2, 1] })`.
 */
export function keyPoints(tracks: Partial<Record<Track, readonly number[]>>): MotionFrame[] {
  const named = Object.entries(tracks) as [Track, readonly number[]][];
  const moments = new Set(named.flatMap(([, points]) => points.map((_, i) => i / (points.length - 1))));
  return [...moments]
    .sort((one, other) => one - other)
    .map((at) => ({ at, ...Object.fromEntries(named.map(([name, points]) => [name, valueAt(points, at)])) }));
}

function valueAt(points: readonly number[], at: number): number {
  const place = at * (points.length - 1);
  const before = points[Math.floor(place)] ?? 0;
  const after = points[Math.ceil(place)] ?? before;
  return before + (after - before) * (place % 1);
}
