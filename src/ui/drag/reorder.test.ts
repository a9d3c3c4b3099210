import { expect, test } from 'vitest';
import { cellUnder, findShift } from './cells';
import { moveEntry, withOrderIndex } from './moveEntry';

const row = { width: 10 };
const grid = { width: 10, height: 20, columns: 3 };
const letters = ['a', 'b', 'c', 'd', 'e'];

test.each([
  ['beyond the end of a row', row, 0, { x: 99, y: 50 }, 'bcdea', '0,0 -10,0 -10,0 -10,0 -10,0'],
  ['towards the start of a row', row, 3, { x: -16, y: 0 }, 'adbce', '0,0 10,0 10,0 0,0 0,0'],
  ['less than half a cell', row, 1, { x: 4, y: 0 }, 'abcde', '0,0 0,0 0,0 0,0 0,0'],
  ['down in a grid', grid, 1, { x: -8, y: 21 }, 'acdbe', '0,0 0,0 -10,0 20,-20 0,0'],
  ['up in a grid', grid, 4, { x: 12, y: -19 }, 'abecd', '0,0 0,0 -20,20 10,0 0,0'],
  ['below the last row of a grid', grid, 0, { x: 0, y: 200 }, 'bcdea', '0,0 -10,0 -10,0 20,-20 -10,0'],
])('finds the new order when an entry is dragged %s', (_, cells, from, offset, order, shifts) => {
  const to = cellUnder(from, offset, letters.length, cells);
  expect(moveEntry(letters, from, to).join('')).toBe(order);
  const found = letters.map((_letter, index) => findShift(index, from, to, cells));
  // The dragged entry itself follows the finger, so its shift is not checked.
  expect(found.map(({ x, y }, index) => (index === from ? '0,0' : `${x},${y}`)).join(' ')).toBe(shifts);
});

test('the first entry has the highest order index', () => {
  expect(withOrderIndex(['b', 'a'], (name) => ({ name }))).toEqual([
    { name: 'b', orderIndex: 2 },
    { name: 'a', orderIndex: 1 },
  ]);
});
