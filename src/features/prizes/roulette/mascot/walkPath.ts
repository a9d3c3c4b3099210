import type { MotionFrame } from '@/ui';

type Track = readonly (readonly [at: number, value: number])[];

/** A track's value between its key points. */
function valueAt(track: Track, at: number) {
  const next = track.findIndex(([moment]) => moment >= at);
  const [to, from] = [track[next], track[next - 1]];
  if (!to) return track.at(-1)?.[1] ?? 0;
  return from ? from[1] + ((to[1] - from[1]) * (at - from[0])) / (to[0] - from[0]) : to[1];
}

/**
 * The mascot comes in from the left edge with a pause on the way, hops in the middle, leaves over the right edge, and
 * walks back facing the other way.
 */
export function walkPath(width: number): MotionFrame[] {
  const across: Track = [
    [0, -79],
    [0.1, width / 4],
    [0.15, width / 4],
    [0.2, width / 2],
    [0.25, width / 2 + 20],
    [0.3, width / 2 + 20],
    [0.5, width - 1],
    [0.7, width / 2],
    [0.75, width / 2 - 20],
    [0.8, width / 2 - 20],
    [1, -79],
  ];
  const down: Track = [
    [0, 0],
    [0.2, -20],
    [0.3, -20],
    [0.4, 0],
    [0.6, -30],
    [0.7, 0],
    [0.8, 0],
    [1, -20],
  ];
  // Just before 0.5, when the mascot is past the right edge: without this moment it would turn round slowly, in sight.
  const turned = 0.4999;
  const moments = [...new Set([...across, ...down].map(([at]) => at)), turned].sort((a, b) => a - b);
  return moments.map((at) => ({
    at,
    x: valueAt(across, at),
    y: valueAt(down, at),
    scaleX: at > turned ? -1 : 1,
  }));
}
