import { expect, test } from 'vitest';
import { findShift, moveEntry } from './moveEntry';

test.each([
  [0, 2, 'bcad', '0,-1,-1,0'],
  [3, 1, 'adbc', '0,1,1,0'],
  [1, 1, 'abcd', '0,0,0,0'],
])('carried from place %d to %d', (from, to, order, shifts) => {
  expect(moveEntry(['a', 'b', 'c', 'd'], from, to).join('')).toBe(order);
  expect([0, 1, 2, 3].map((index) => findShift(index, from, to)).join()).toBe(shifts);
});
