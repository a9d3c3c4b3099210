import { afterEach, beforeEach, expect, it } from 'vitest';
import { checkWorld } from '../world/checkWorld.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
let mia: number;
let leo: number;
beforeEach(async () => {
  world = await openTestWorld();
  mia = (await world.addPlayer('mia')).uid;
  leo = (await world.addPlayer('leo')).uid;
});
afterEach(() => world.close());

const holdings = (uid: number) => {
  const { ledger } = world.store;
  return {
    pop: ledger.amount(uid, 'pop'),
    first: ledger.amount(uid, 'item', 1),
    second: ledger.amount(uid, 'item', 2),
  };
};

it('settles a deal completely or not at all, and only once for each key', () => {
  const { ledger } = world.store;
  const before = holdings(mia);
  const deal = { take: { pop: 100 }, give: { items: [{ itemId: 2 }] }, reason: 'test', key: 'a' };
  expect(ledger.settle(mia, deal)).toBe('done');
  expect(ledger.settle(mia, deal)).toBe('repeat');
  expect(ledger.settle(mia, { ...deal, key: 'b', take: { pop: 100, cube: 1e6 } })).toBe('short');
  expect(holdings(mia)).toEqual({ ...before, pop: before.pop - 100, second: before.second + 1 });
  expect(() => ledger.settle(mia, { give: { pop: -5 }, reason: 'test' })).toThrow(RangeError);
  expect(() => ledger.settle(mia, { give: { pop: 0.5 }, reason: 'test' })).toThrow(RangeError);
});

it('refuses a deal that takes an item which the player lacks, even if it also gives that item', () => {
  const give = { items: [{ itemId: 2, amount: 3 }] };
  expect(world.store.ledger.settle(mia, { take: { items: [{ itemId: 2 }] }, give, reason: 'test' })).toBe(
    'short',
  );
  expect(holdings(mia).second).toBe(0);
});

it('swaps between two players without making or losing anything', () => {
  const { ledger } = world.store;
  ledger.settle(leo, { give: { items: [{ itemId: 2, amount: 2 }] }, reason: 'test' });
  const [ofMia, ofLeo] = [holdings(mia), holdings(leo)];
  const swap = {
    take: { items: [{ itemId: 1 }] },
    give: { items: [{ itemId: 2, amount: 2 }] },
    reason: 'trade',
    key: 't1',
  };
  expect(ledger.swap(mia, leo, swap)).toBe('done');
  expect(ledger.swap(mia, leo, swap)).toBe('repeat');
  expect(ledger.swap(mia, mia, { ...swap, key: 't2' })).toBe('short');
  expect(ledger.swap(mia, leo, { ...swap, key: 't3' })).toBe('short');
  expect(holdings(mia)).toEqual({ ...ofMia, first: ofMia.first - 1, second: ofMia.second + 2 });
  expect(holdings(leo)).toEqual({ ...ofLeo, first: ofLeo.first + 1, second: ofLeo.second - 2 });
});

it('refuses a whole deal if it gives an avatar, sticker pack or shelf that the player already has', () => {
  const { ledger } = world.store;
  const own = { avatars: [40], emoticonPacks: [40], inventories: [40] };
  expect(ledger.settle(mia, { give: { avatars: [40, 40] }, reason: 'test' })).toBe('done');
  expect(ledger.amount(mia, 'avatar', 40)).toBe(1);
  const before = holdings(mia);
  expect(ledger.settle(mia, { take: { pop: 100 }, give: own, reason: 'test' })).toBe('owned');
  expect(ledger.swap(leo, mia, { take: { pop: 100 }, give: { avatars: [40] }, reason: 'test' })).toBe('done');
  ledger.settle(mia, { give: own, reason: 'test' });
  expect(ledger.swap(leo, mia, { take: { avatars: [40] }, reason: 'test' })).toBe('owned');
  expect(holdings(mia)).toEqual({ ...before, pop: before.pop + 100 });

  const multiply = (by: number) => {
    for (const table of ['belongings', 'ledger'])
      world.store.run(`UPDATE ${table} SET amount = amount * ? WHERE kind = 'avatar' AND uid = ?`, by, leo);
  };
  // A player who owns an avatar twice.
  multiply(2);
  expect(checkWorld(world.store).faults.at(-1)).toMatchObject({ what: 'double', uid: leo });
  // `world.close` would find the fault, too, and fail.
  multiply(0.5);
});

it('checkWorld reports a balance that does not match the ledger', () => {
  const add = (pop: number) =>
    world.store.run(`UPDATE belongings SET amount = amount + ? WHERE uid = ? AND kind = 'pop'`, pop, mia);
  add(1);
  expect(checkWorld(world.store)).toMatchObject({ isClean: false, faults: [{ uid: mia, kind: 'pop' }] });
  // `world.close` would find the fault, too, and fail.
  add(-1);
});
