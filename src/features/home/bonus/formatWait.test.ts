import { expect, it } from 'vitest';
import { formatWait } from './formatWait';

it.each([
  [90_000, '1 : 30'],
  [245_999, '4 : 05'],
  [90 * 60_000, '90 : 00'],
])('writes %i ms as "%s"', (wait, text) => expect(formatWait(wait)).toBe(text));
