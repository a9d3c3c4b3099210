import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { CatTennisInfo, CatTennisStart } from '../../../src/api/catTennis/records.ts';
import { DAY, MINUTE } from '../../store/Clock.ts';
import type { Tester } from '../../world/addTester.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';

let world: TestWorld;
let mia: Tester;
beforeEach(async () => {
  world = await openTestWorld();
  mia = await world.addPlayer('mia');
});
afterEach(async () => {
  vi.restoreAllMocks();
  await world.close();
});

const ask = async (route: string, input = {}, player = mia) =>
  (await world.call(`${route.replace(' ', ' /catTennis/')}`, input, player)).body;
const pop = () => world.store.ledger.amount(mia.uid, 'pop');
/** With `random` 0 the round has a golden ball, with 1 it has none. */
const start = async (random = 1) => {
  vi.spyOn(Math, 'random').mockReturnValue(random);
  return (await ask('POST start')) as unknown as CatTennisStart & { statusCode: number };
};
const end = (catTennisGamePlayId: number, points: number, isGoldenBallEarned = false, player = mia) =>
  ask('POST endGame', { catTennisGamePlayId, points, isGoldenBallEarned }, player);

it('allows six plays a day', async () => {
  const played = async () => ((await ask('GET info')).catTennisInfo as CatTennisInfo).currentPlayNum;
  for (let play = 0; play < 6; play += 1) {
    expect(await played()).toBe(play);
    expect((await start()).statusCode).toBe(200);
  }
  expect((await start()).statusCode).toBe(400);
  world.pass(DAY);
  expect(await played()).toBe(0);
});

it('gives cheaters no extra reward for a game', async () => {
  const leo = await world.addPlayer('leo');
  const before = pop();
  const [first, second] = [await start(), await start()];
  // Ten seconds are too short for a game.
  world.pass(10_000);
  expect((await end(first.catTennisGamePlayId, 3000)).statusCode).toBe(400);
  world.pass(15_000);
  // Another player cannot end Mia's game.
  expect((await end(first.catTennisGamePlayId, 3000, /* isGoldenBallEarned */ false, leo)).statusCode).toBe(
    400,
  );
  expect(await end(first.catTennisGamePlayId, 3000)).toMatchObject({
    statusCode: 201,
    gameResult: { resultBasicPopBonus: 10, resultPointPopBonus: 20, resultGoldenBallPopBonus: 0 },
  });
  expect((await end(first.catTennisGamePlayId, 3000)).statusCode).toBe(400);
  expect(pop() - before).toBe(30);
  // No number of points brings more than 30 POP.
  world.pass(20 * MINUTE);
  expect((await end(second.catTennisGamePlayId, 1_000_000)).gameResult).toMatchObject({
    resultPointPopBonus: 30,
  });
});

it('gives a bonus for the golden ball only in a round that had one', async () => {
  const [plain, golden] = [await start(1), await start(0)];
  expect([plain.isGoldenBallRound, golden.isGoldenBallRound]).toEqual([false, true]);
  world.pass(30_000);
  const bonuses = [];
  for (const { catTennisGamePlayId } of [plain, golden])
    bonuses.push((await end(catTennisGamePlayId, 1000, /* isGoldenBallEarned */ true)).gameResult);
  expect(bonuses).toMatchObject([{ resultGoldenBallPopBonus: 0 }, { resultGoldenBallPopBonus: 15 }]);
});
