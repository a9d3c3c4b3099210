import { expect, test } from 'vitest';
import { lowerCount, takeCounts } from './countItems';

const counts = (count: number) => new Map([[1, count]]);
const owned = { shown: counts(5), read: counts(5) };

test('a lowered count never gets below nothing', () => {
  expect(lowerCount(owned, 1, 10).shown).toEqual(counts(0));
});

test.each([
  ['the inventory still tells the old count', 5, 4],
  ['the server has counted the spending', 4, 4],
  ['more came in', 6, 6],
])('after spending one of five, when %s', (_, read, shown) => {
  expect(takeCounts(lowerCount(owned, 1, 1), counts(read)).shown).toEqual(counts(shown));
});
