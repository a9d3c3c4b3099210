import type { Point, Stroke } from './Sketch.ts';

/** The side of a sketch's picture; the points of a sketch lie in a square of 100. */
export const PAPER_SIZE = 480;
const SCALE = PAPER_SIZE / 100;

export type Random = () => number;

/** The same numbers for the same seed: a picture is drawn anew at each request, and must look the same every time. */
export function randomOf(seed: number): Random {
  let state = seed * 2_654_435_761;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}

const fixed = (value: number) => Math.round(value * 10) / 10;

/** The stroke as a path. `tremble` is how far the hand misses, in hundredths of the paper. */
export function pathOf({ points, fill, isSharp }: Stroke, random: Random, tremble = 0): string {
  const drawn = points.map(([x, y]): Point => [
    (x + (random() - 0.5) * 2 * tremble) * SCALE,
    (y + (random() - 0.5) * 2 * tremble) * SCALE,
  ]);
  const isClosed = fill !== undefined;
  const at = (index: number): Point => {
    const wrapped = isClosed
      ? (index + drawn.length) % drawn.length
      : Math.min(Math.max(index, 0), drawn.length - 1);
    return drawn[wrapped] ?? [0, 0];
  };
  const write = ([x, y]: Point) => `${fixed(x)} ${fixed(y)}`;
  const count = isClosed ? drawn.length : drawn.length - 1;
  const pieces = Array.from({ length: count }, (_, index) => {
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)];
    if (isSharp) return `L${write(to)}`;
    const first: Point = [from[0] + (to[0] - before[0]) / 6, from[1] + (to[1] - before[1]) / 6];
    const second: Point = [to[0] - (after[0] - from[0]) / 6, to[1] - (after[1] - from[1]) / 6];
    return `C${write(first)} ${write(second)} ${write(to)}`;
  });
  return `M${write(at(0))}${pieces.join('')}${isClosed ? 'Z' : ''}`;
}

/**
 * One long scribble over a shape, as children fill a surface: diagonal lines, one after the other from the upper left to the
 * lower right. Along each line `x + y` stays the same.
 */
export function scribble(points: readonly Point[], gap: number, random: Random): string {
  const sums = points.map(([x, y]) => x + y);
  const differences = points.map(([x, y]) => x - y);
  const [low, high, left, right] = [
    Math.min(...sums),
    Math.max(...sums),
    Math.min(...differences),
    Math.max(...differences),
  ];
  let path = '';
  let isBack = false;
  for (let sum = low; sum <= high + gap; sum += gap * (0.7 + random() * 0.6)) {
    const ends = [left - random() * 4, right + random() * 4];
    for (const difference of isBack ? ends.reverse() : ends) {
      path += `${path ? 'L' : 'M'}${fixed(((sum + difference) / 2) * SCALE)} ${fixed(((sum - difference) / 2) * SCALE)}`;
    }
    isBack = !isBack;
  }
  return path;
}
