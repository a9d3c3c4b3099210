import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { InventoriesAPI } from '@/api/inventories';
import type { UserInventoryInfo } from '@/api/inventories/records';
import { LostConnection } from '@/api/lostConnection';
import { queue } from '@/platform/alert/queue';
import { saveShelf } from './saveShelf';

/** What the back end has, without a version where it knows of none. */
let standing: { itemId?: number; version?: string };
let isLineDown: boolean;
beforeEach(() => {
  vi.useFakeTimers();
  queue.set([]);
  standing = { version: 'first' };
  isLineDown = false;
  vi.spyOn(InventoriesAPI, 'userInventory').mockImplementation(async () => ({
    statusCode: 200,
    userInventoryInfo: standing as UserInventoryInfo,
  }));
  vi.spyOn(InventoriesAPI, 'updateUserInventoryItems').mockImplementation(async (request) => {
    if (isLineDown) throw new LostConnection('no line');
    const { replaces, version, editedUserItemInfoList } = request;
    if (replaces && !replaces.includes(standing.version ?? '')) return { statusCode: 412 };
    standing = { itemId: editedUserItemInfoList[0]?.itemId, version };
    return { statusCode: 200 };
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const save = (itemId: number, opened = standing.version) =>
  saveShelf({ userInventoryId: 3, userInventoryName: 'Naps', editedUserItemInfoList: [{ itemId }] }, opened);
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const told = () => queue.get().map(({ title }) => title);

it('leaves what another device has arranged while the line was down, and says so', async () => {
  isLineDown = true;
  const late = save(10);
  await wait(3_600_000);
  standing = { itemId: 77, version: 'tablet' };
  isLineDown = false;
  await wait(15_000);
  expect(await late).toBe(false);
  expect(standing.itemId).toBe(77);
  expect(told()).toEqual(['The connection was lost', 'Your shelf has been arranged again']);
});

it('saves what the player has before their eyes, though another device was quicker', async () => {
  const opened = standing.version;
  standing = { itemId: 77, version: 'tablet' };
  expect(await save(10, opened)).toBe(true);
  expect([standing.itemId, told()]).toEqual([10, []]);
});

it('lets the last of two saves hold that both waited for the line', async () => {
  const opened = standing.version;
  isLineDown = true;
  const saves = [save(10, opened), save(11, opened)];
  await wait(60_000);
  isLineDown = false;
  await wait(15_000);
  expect(await Promise.all(saves)).toEqual([true, true]);
  expect(standing.itemId).toBe(11);
});

it('asks a back end without versions as ever', async () => {
  standing = {};
  expect(await save(10)).toBe(true);
  expect(Object.keys(vi.mocked(InventoriesAPI.updateUserInventoryItems).mock.calls[0]![0])).toEqual([
    'userInventoryId',
    'userInventoryName',
    'editedUserItemInfoList',
  ]);
});
