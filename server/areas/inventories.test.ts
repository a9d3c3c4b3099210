import { afterEach, beforeEach, expect, it } from 'vitest';
import type { UserInventoryInfo } from '../../src/api/inventories/records.ts';
import type { Tester } from '../world/addTester.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
let mia: Tester;
beforeEach(async () => {
  world = await openTestWorld();
  mia = await world.addPlayer('mia');
  world.store.ledger.settle(mia.uid, {
    give: { inventories: [2, 3], items: [10, 11, 12, 13, 14, 15].map((itemId) => ({ itemId })) },
    reason: 'test',
  });
});
afterEach(() => world.close());

const shelves = async (by = mia) =>
  (await world.call('GET /inventories/userInventories', {}, by)).body
    .userInventoryInfoList as UserInventoryInfo[];
const arrange = async (shelf: UserInventoryInfo, editedUserItemInfoList: object[], by = mia) =>
  (
    await world.call(
      'POST /inventories/userInventoryItems',
      { userInventoryId: shelf.id, userInventoryName: 'Naps', editedUserItemInfoList },
      by,
    )
  ).body.statusCode;

it('keeps a shelf as its owner arranged it', async () => {
  const [first] = (await shelves()) as [UserInventoryInfo];
  expect(first).toMatchObject({ inventoryId: 1, size: 5, userInventoryItems: [] });
  // The player does not own fidget 99.
  const edited = [
    { itemId: 11, orderIndex: 2, isNew: true },
    { itemId: 10, orderIndex: 0, isNew: true },
    { itemId: 12, orderIndex: 1, deleted: true },
    { itemId: 99, orderIndex: 3, isNew: true },
  ];
  expect(await arrange(first, edited)).toBe(200);
  const [saved] = await shelves();
  expect(saved?.name).toBe('Naps');
  expect(saved?.userInventoryItems?.map(({ itemId }) => itemId)).toEqual([10, 11]);
  const { questInfoList } = (await world.call('GET /users/getInfo', {}, mia)).body;
  expect(questInfoList).toContainEqual(
    expect.objectContaining({ quest: expect.objectContaining({ type: 'INVENTORY' }), currentProgress: 1 }),
  );

  const tooMany = [10, 11, 12, 13, 14, 15].map((itemId, orderIndex) => ({ itemId, orderIndex }));
  expect(await arrange(first, tooMany)).toBe(400);
  const leo = await world.addPlayer('leo');
  expect(await arrange(first, [], leo)).toBe(404);
  expect((await shelves())[0]?.userInventoryItems).toHaveLength(2);
});

it('refuses to save a shelf that another device has changed since it was loaded', async () => {
  const currentShelf = async () => (await shelves())[0]!;
  const opened = await currentShelf();
  const save = async (itemId: number, versions: { version?: string; replaces?: string[] } = {}) => {
    const request = { userInventoryId: opened.id, userInventoryName: 'Naps', ...versions };
    const editedUserItemInfoList = [{ itemId }];
    const input = { ...request, editedUserItemInfoList };
    const { body } = await world.call('POST /inventories/userInventoryItems', input, mia);
    const { userInventoryItems } = await currentShelf();
    return [body.statusCode, userInventoryItems?.[0]?.itemId];
  };
  const before = opened.version!;
  // The phone's second save arrives before its first. `replaces` lists both versions that it may find.
  expect(await save(11, { version: 'phone 2', replaces: [before, 'phone 1'] })).toEqual([200, 11]);
  // The first save arrives late and changes nothing.
  expect(await save(10, { version: 'phone 1', replaces: [before] })).toEqual([200, 11]);

  expect(await save(12, { version: 'tablet 1', replaces: ['phone 2'] })).toEqual([200, 12]);
  expect(await save(13, { version: 'phone 3', replaces: ['phone 2', 'phone 1'] })).toEqual([412, 12]);
  // An app that sends no versions.
  expect(await save(14)).toEqual([200, 14]);
  expect(await save(15, { version: 'tablet 2', replaces: ['tablet 1'] })).toEqual([412, 14]);
  expect(await save(15, { version: 'tablet 3', replaces: [(await currentShelf()).version!] })).toEqual([
    200, 15,
  ]);
});

it('puts the shelves in the order they were dragged to, a new one last', async () => {
  // The first request creates the shelves' rows: without them there is nothing to reorder.
  await shelves();
  // The shelf with the highest `orderIndex` comes first.
  const editedUserInventoryList = [3, 1, 2].map((inventoryId, at) => ({ inventoryId, orderIndex: 3 - at }));
  await world.call('POST /inventories/reorderInventory', { editedUserInventoryList }, mia);
  world.store.ledger.settle(mia.uid, { give: { inventories: [4] }, reason: 'test' });
  expect((await shelves()).map(({ inventoryId }) => inventoryId)).toEqual([3, 1, 2, 4]);
});
