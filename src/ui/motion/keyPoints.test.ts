import { expect, test } from 'vitest';
import { keyPoints } from './keyPoints';

test('combines properties with different numbers of points into one list of frames', () => {
  expect(keyPoints({ x: [0, -10, 10, 0], scale: [1, 1.2, 1] })).toEqual([
    { at: 0, x: 0, scale: 1 },
    { at: 1 / 3, x: -10, scale: expect.closeTo(1.1333) as number },
    { at: 0.5, x: 0, scale: 1.2 },
    { at: 2 / 3, x: 10, scale: expect.closeTo(1.1333) as number },
    { at: 1, x: 0, scale: 1 },
  ]);
});
