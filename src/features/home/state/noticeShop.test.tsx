import { expect, it } from 'vitest';
import type { NoticeShopEntry } from '@/api/shop/records';
import { storage } from '@/platform/storage';
import { hasShopNews } from './hasShopNews';
import { NoticeShopQueue } from './NoticeShopQueue';

const notice = (id: number, updatedItemList = '') => ({ id, updatedItemList }) as NoticeShopEntry;

function openQueue() {
  const lists: number[][] = [];
  const queue = new NoticeShopQueue(storage, (notices) => lists.push(notices.map(({ id }) => id)));
  return { lists, queue };
}

it('a new notice marks its tabs once; a later start lists it without marking them again', async () => {
  await openQueue().queue.check([notice(1, ' cube,\n pop')]);
  expect([localStorage.getItem('notice_shop_cube'), localStorage.getItem('notice_shop_pop')]).toEqual([
    'true',
    'true',
  ]);
  await storage.setItem('notice_shop_cube', 'false');
  const { lists, queue } = openQueue();
  await queue.check([notice(1, 'cube')]);
  expect(lists).toEqual([[1]]);
  expect(await storage.getItem('notice_shop_cube')).toBe('false');
});

it('lists each notice once, also when two loads bring it at the same time, and never one that was closed', async () => {
  await storage.setItem('notice_shop_open_3', 'closed');
  const { lists, queue } = openQueue();
  await Promise.all([queue.check([notice(1), notice(2), notice(3)]), queue.check([notice(1), notice(1)])]);
  expect(lists.flat().toSorted((a, b) => a - b)).toEqual([1, 2]);
});

it('lists what is new together: the whole tab is drawn for each list', async () => {
  const { lists, queue } = openQueue();
  await queue.check([notice(1), notice(2), notice(4)]);
  expect(lists).toEqual([[1, 2, 4]]);
});

it('news of the POP tab light no dot while that tab is hidden', async () => {
  await storage.setItem('notice_shop_pop', 'true');
  expect([await hasShopNews(false), await hasShopNews(true)]).toEqual([false, true]);
});
