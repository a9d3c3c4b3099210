import { expect, test } from 'vitest';
import { isThemeActive } from './boardTheme';

test.each([
  ['KR', '2025-04-01T00:00:00.000+09:00', '2025-04-02T00:00:00.000+09:00'],
  ['US', '2025-04-01T09:00:00.000+09:00', '2025-04-02T17:00:00.000+09:00'],
])('shows the festive theme in %s from %s to %s', (region, from, to) => {
  const [first, last] = [Date.parse(from), Date.parse(to)];
  const seen = [first - 1, first, last, last + 1].map((now) => isThemeActive(region, now));
  expect(seen).toEqual([false, true, true, false]);
  expect(isThemeActive('JP', first)).toBe(false);
});
