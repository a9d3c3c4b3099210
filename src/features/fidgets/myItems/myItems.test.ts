import { expect, test } from 'vitest';
import type { UserInventoryInfo } from '@/api/inventories';
import type { UserItemCount } from '@/api/items/records';
import { itemsLeft } from './itemsLeft';
import { listEntries } from './listEntries';

const owned = (...counts: [itemId: number, count: number][]) =>
  counts.map(([itemId, count]) => ({ itemId, count }) as UserItemCount);
const show = (items: readonly UserItemCount[] | undefined) =>
  items?.map(({ itemId, count }) => `${itemId}x${count}`).join(' ');

test('a display shelf keeps its own order and leaves out what is used up', () => {
  const items = owned([1, 2], [2, 1], [3, 4]);
  const shelf = { userInventoryItems: [{ itemId: 3 }, { itemId: 9 }, { itemId: 1 }] } as UserInventoryInfo;
  expect(show(listEntries(items, undefined, true))).toBe('3x4 2x1 1x2');
  expect(show(listEntries(items, shelf, true))).toBe('3x4 1x2');
  const spent = owned([1, 2], [3, 0]);
  expect(show(listEntries(spent, shelf, false))).toBe('1x2');
});

test('what is offered leaves the strip, unit by unit, also when the list comes anew', () => {
  const away = [
    { itemId: 1, amount: 1 },
    { itemId: 2, amount: 1 },
    { itemId: 2, amount: 1 },
  ];
  expect(show(itemsLeft(owned([1, 1], [2, 3], [3, 1]), away))).toBe('2x1 3x1');
  expect(show(itemsLeft(owned([3, 1], [2, 2]), away))).toBe('3x1');
});
