import { expect, it, vi } from 'vitest';
import type { NoticeShopEntry } from '@/api/shop/records';
import { storage } from '@/platform/storage';
import { hasShopNews } from './hasShopNews';
import { NoticeShopQueue } from './NoticeShopQueue';

const notice = (id: number, updatedItemList = '') => ({ id, updatedItemList }) as NoticeShopEntry;

const openQueue = () => new NoticeShopQueue(storage);
const ids = (notices: readonly NoticeShopEntry[]) => notices.map(({ id }) => id);

it('a new notice marks its tabs once; a later start lists it without marking them again', async () => {
  await openQueue().check([notice(1, ' cube,\n pop')]);
  expect([localStorage.getItem('notice_shop_cube'), localStorage.getItem('notice_shop_pop')]).toEqual([
    'true',
    'true',
  ]);
  await storage.setItem('notice_shop_cube', 'false');
  expect(ids(await openQueue().check([notice(1, 'cube')]))).toEqual([1]);
  expect(await storage.getItem('notice_shop_cube')).toBe('false');
});

it('lists each notice once, also when two loads bring it at the same time, and never one that was closed', async () => {
  await storage.setItem('notice_shop_open_3', 'closed');
  const queue = openQueue();
  const both = [queue.check([notice(1), notice(2), notice(3)]), queue.check([notice(1), notice(1)])];
  expect(ids((await Promise.all(both)).flat()).toSorted((a, b) => a - b)).toEqual([1, 2]);
});

it('shows the news also where there is no room for their marks', async () => {
  const full = { ...storage, setItem: () => Promise.reject(new Error('full')) };
  vi.spyOn(console, 'log').mockReturnValue();
  expect(ids(await new NoticeShopQueue(full).check([notice(7, 'cube'), notice(8)]))).toEqual([7, 8]);
});

it('news of the POP tab light no dot while that tab is hidden', async () => {
  await storage.setItem('notice_shop_pop', 'true');
  expect([await hasShopNews(false), await hasShopNews(true)]).toEqual([false, true]);
});
