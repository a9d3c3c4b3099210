import { expect, test } from 'vitest';
import { decorativeToys } from './decorativeToys.ts';

test('returns the first three different toys that a text names, and adds others if it names fewer', () => {
  expect(
    decorativeToys('The frog waits. The penguin and the frog skate; a fox looks on, an owl sleeps.'),
  ).toEqual(['1f438', '1f427', '1f98a']);
  // JavaScript's own property names must not count as names of toys.
  expect(decorativeToys('Constructor, toString')).toHaveLength(3);
});
