import { expect, test } from 'vitest';
import type { UserInventoryInfo } from '@/api/inventories';
import type { UserItemCount } from '@/api/items/records';
import { itemsLeft } from './itemsLeft';
import { listEntries } from './listEntries';

const owned = (...counts: [itemId: number, count: number][]) =>
  counts.map(([itemId, count]) => ({ itemId, count }) as UserItemCount);
const asText = (items: readonly UserItemCount[] | undefined) =>
  items?.map(({ itemId, count }) => `${itemId}x${count}`).join(' ');

test('lists a display shelf in its own order, without fidgets that are used up', () => {
  const items = owned([1, 2], [2, 1], [3, 4]);
  const shelf = { userInventoryItems: [{ itemId: 3 }, { itemId: 9 }, { itemId: 1 }] } as UserInventoryInfo;
  // `true` reverses the list of all fidgets, but not a shelf.
  expect(asText(listEntries(items, undefined, true))).toBe('3x4 2x1 1x2');
  expect(asText(listEntries(items, shelf, true))).toBe('3x4 1x2');
  const spent = owned([1, 2], [3, 0]);
  expect(asText(listEntries(spent, shelf, false))).toBe('1x2');
});

test('subtracts the fidgets that are elsewhere on the screen, also from a list that was loaded again', () => {
  const away = [
    { itemId: 1, amount: 1 },
    { itemId: 2, amount: 1 },
    { itemId: 2, amount: 1 },
  ];
  expect(asText(itemsLeft(owned([1, 1], [2, 3], [3, 1]), away))).toBe('2x1 3x1');
  expect(asText(itemsLeft(owned([3, 1], [2, 2]), away))).toBe('3x1');
});
