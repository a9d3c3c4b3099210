import { expect, it } from 'vitest';
import { formatSaleTime } from './formatSaleTime';

it.each([
  [9, '00:09'],
  [3599, '59:59'],
  [3600, '1:00:00'],
  [25 * 3600 + 60, '25:01:00'],
])('writes %i seconds as "%s"', (seconds, text) => expect(formatSaleTime(seconds)).toBe(text));
