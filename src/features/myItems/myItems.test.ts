import { expect, test } from 'vitest';
import type { UserInventoryInfo } from '@/api/inventories';
import type { UserItemCount } from '@/api/items/records';
import { listEntries } from './listEntries';
import { giveBack, take, toItemMap } from './selection';

const owned = (...counts: [itemId: number, count: number][]) =>
  counts.map(([itemId, count]) => ({ itemId, count }) as UserItemCount);
const selectionOf = (items: UserItemCount[]) => ({ items, map: toItemMap(items) });
const show = (items: readonly UserItemCount[] | undefined) =>
  items?.map(({ itemId, count }) => `${itemId}x${count}`).join(' ');

test('a display shelf keeps its own order and leaves out what is used up', () => {
  const items = owned([1, 2], [2, 1], [3, 4]);
  const shelf = { userInventoryItems: [{ itemId: 3 }, { itemId: 9 }, { itemId: 1 }] } as UserInventoryInfo;
  expect(show(listEntries(items, toItemMap(items), undefined, true))).toBe('3x4 2x1 1x2');
  expect(show(listEntries(items, toItemMap(items), shelf, true))).toBe('3x4 1x2');
  const spent = owned([1, 2], [3, 0]);
  expect(show(listEntries(spent, toItemMap(spent), shelf, false))).toBe('1x2');
});

test('what is offered leaves the strip and comes back, also within one event', () => {
  const start = selectionOf(owned([1, 1], [2, 3]));
  const taken = take(start, 1, 1);
  expect(show(taken?.items)).toBe('2x3');
  expect(taken?.map.has(1)).toBe(false);
  expect(taken && take(taken, 1, 1)).toBeUndefined();
  expect(take(start, 2, 4)).toBeUndefined();
  const back = taken && giveBack(taken, 1, 1, start.items[0]);
  expect(show(back && take(back, 2, 2)?.items)).toBe('2x1 1x1');
  expect(taken && giveBack(taken, 1, 1, undefined)).toBeUndefined();
});
