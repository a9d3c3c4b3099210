const ROUND_MS = 2000;

/** Where the cat stands after `time` milliseconds, in shares of its size: to the right, back, to the left, and back. */
export function swayAt(time: number): number {
  const round = (time / ROUND_MS + 0.25) % 1;
  return 0.15 + 0.3 * (1 - 4 * Math.abs(round - 0.5));
}
