import { expect, test } from 'vitest';
import { stepSizesAt } from './stepSizesAt';

test.each([
  [1, '1 2 3 4 5 6 7 8 9 10', 15],
  [8, '8 9 10 20 30 40 50 60 70 80 90 100 200', 250],
  [900, '900 1000', 1000],
  [1, '1', 1],
])('steps from %i up through %s with a limit of %i, and back down', (from, ladder, most) => {
  const seen = [from];
  for (let at = from, step; (step = stepSizesAt(at, most).up);) seen.push((at += step));
  expect(seen.join(' ')).toBe(ladder);
  for (let at = seen.at(-1) ?? 0; at > from;) expect(seen).toContain((at -= stepSizesAt(at, most).down));
  expect(stepSizesAt(1, most).down).toBe(0);
});
