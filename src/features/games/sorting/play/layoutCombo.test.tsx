import { expect, it } from 'vitest';
import { COMBO_HEIGHT, layoutCombo } from './layoutCombo';

it('lays out up to four digits, each with its own width', () => {
  const { digits = [], wordLeft = 0 } = layoutCombo(217) ?? {};
  const [two = 0, one = 0, seven = 0] = [0.79, 0.58, 0.72].map((width) => width * COMBO_HEIGHT);
  // The gap is 1 before the slim digits 1 and 7, and 5 before the word "COMBO".
  expect(digits.map(({ left }) => left)).toEqual([0, two + 1, two + one + 2]);
  expect(wordLeft).toBeCloseTo(two + one + seven + 7);
  expect(layoutCombo(12_345)).toBeUndefined();
});
