import { afterEach, beforeEach, expect, it } from 'vitest';
import { runCommand } from '../../world/commands.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { drawPrizeIndex } from './drawPrizeIndex.ts';

let world: TestWorld;
beforeEach(async () => void (world = await openTestWorld()));
afterEach(() => world.close());

it('leaves out avatars that the player already has, and follows the luck that a tester has set', async () => {
  const { store } = world;
  const { uid } = await world.addPlayer('mia');
  const prizes = [
    { pop: 10, weight: 1 },
    { itemId: 17, amount: 3, weight: 1 },
    { avatarId: 40, weight: 98 },
  ];
  /** Returns the index of the drawn prize. With luck "0" that is the first prize which can be drawn, with "0.999" the last. */
  const drawAt = (luck: string) => {
    runCommand(store, ['luck', luck]);
    return drawPrizeIndex(store, uid, prizes);
  };
  expect(['0', '0.5', '0.999'].map(drawAt)).toEqual([0, 2, 2]);
  store.ledger.settle(uid, { give: { avatars: [40], items: [{ itemId: 17 }] }, reason: 'test' });
  expect(['0', '0.5', '0.999'].map(drawAt)).toEqual([0, 1, 1]);
  expect(drawPrizeIndex(store, uid, prizes.slice(2))).toBe(-1);
  expect(() => drawAt('1')).toThrow();
  runCommand(store, ['luck']);
  expect(new Set(Array.from({ length: 100 }, () => drawPrizeIndex(store, uid, prizes)))).toEqual(
    new Set([0, 1]),
  );
});
