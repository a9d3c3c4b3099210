import { expect, test } from 'vitest';
import { toysIn } from './toysIn.ts';

test('returns each toy that a text names once, and adds others if there are fewer than three', () => {
  expect(toysIn('The frog waits. The penguin and the frog skate; a fox looks on, an owl sleeps.')).toEqual([
    '1f438',
    '1f427',
    '1f98a',
  ]);
  expect(toysIn('Constructor, toString')).toHaveLength(3);
});
