import { expect, test } from 'vitest';
import { lowerCount, mergeChangedCounts } from './countItems';

const counts = (count: number) => new Map([[1, count]]);
const owned = { shown: counts(5), inInventory: counts(5) };

test('never lowers a count below 0', () => {
  expect(lowerCount(owned, 1, 10).shown).toEqual(counts(0));
});

test.each([
  ['the inventory still has the old count', 5, 4],
  ['the inventory has the new count', 4, 4],
  ['more items have come in', 6, 6],
])('after one of five items is spent and %s (%i), shows %i', (_, read, shown) => {
  expect(mergeChangedCounts(lowerCount(owned, 1, 1), counts(read)).shown).toEqual(counts(shown));
});
