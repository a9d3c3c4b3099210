const SWAY_MS = 2000;

/** How far the swaying cat is to the right of the screen's middle after `time` milliseconds, in shares of the cat's size. */
export function swayAt(time: number): number {
  const round = (time / SWAY_MS + 0.25) % 1;
  return 0.15 + 0.3 * (1 - 4 * Math.abs(round - 0.5));
}
