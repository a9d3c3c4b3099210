import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { UserGameHeartInfo } from '../../../src/api/stairGame/records.ts';
import { DAY, MINUTE } from '../../store/Clock.ts';
import { REWARDED_PLAYS } from '../../content/games/stairGame.ts';
import type { Tester } from '../../world/addTester.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { setHearts } from './stairHearts.ts';

let world: TestWorld;
let mia: Tester;
beforeEach(async () => {
  world = await openTestWorld();
  mia = await world.addPlayer('mia');
  // Stops the clock.
  world.pass(0);
});
afterEach(async () => {
  vi.restoreAllMocks();
  await world.close();
});

const ask = async (route: string, input = {}, player = mia) =>
  (await world.call(`${route.replace(' ', ' /stairGame/')}`, input, player)).body;
const pop = () => world.store.ledger.amount(mia.uid, 'pop');
const hearts = async () => {
  const { heartCount, remainMilliseconds } = (await ask('GET userGameHeart'))
    .userGameHeartInfo as UserGameHeartInfo;
  return [heartCount, remainMilliseconds / MINUTE];
};
/** Begins a play: with `random` 0 it has a bonus coin, with 1 it has none, unless it is the player's first. */
const begin = async (random = 1) => {
  vi.spyOn(Math, 'random').mockReturnValue(random);
  const reply = await ask('POST startGame');
  return (reply.userStairGamePlay as { id: number } | undefined)?.id ?? 0;
};
const end = (userStairGamePlayId: number, stepCount: number, coinAmount: number, player = mia) =>
  ask('POST endGame', { userStairGamePlayId, stepCount, coinAmount }, player);

it('takes a heart for each play, and restores one every 20 minutes or all for an ad', async () => {
  expect(await hearts()).toEqual([5, 20]);
  for (let play = 0; play < 5; play += 1) expect(await begin()).toBeGreaterThan(0);
  expect(await hearts()).toEqual([0, 20]);
  expect((await ask('POST startGame')).statusCode).toBe(400);
  world.pass(25 * MINUTE);
  expect(await hearts()).toEqual([1, 15]);

  const ads = [];
  for (let ad = 0; ad < 4; ad += 1) {
    const { statusCode, remainAdCount } = await ask('POST watchAd');
    ads.push([statusCode, remainAdCount]);
    await begin();
  }
  expect(ads).toEqual([
    [200, 2],
    [200, 1],
    [200, 0],
    [400, undefined],
  ]);
  world.pass(DAY);
  expect(await ask('GET watchAd')).toMatchObject({ remainAdCount: 3, maxAdCount: 3 });
});

it('gives a play’s coins only once and only to its player, and limits impossible scores', async () => {
  const leo = await world.addPlayer('leo');
  const before = pop();
  const [first, second, third] = [await begin(), await begin(), await begin()];
  world.pass(30_000);
  expect((await end(first, 60, 40, leo)).statusCode).toBe(400);
  expect(await end(first, 60, 40)).toMatchObject({ statusCode: 200, coinAmount: 40 });
  expect((await end(first, 60, 40)).statusCode).toBe(400);
  expect((await end(second, 0, 100)).coinAmount).toBe(0);
  expect(pop() - before).toBe(40);

  expect((await end(third, 1_000_000, 1_000_000)).coinAmount).toBeLessThan(150);
  const { bestRecord } = (await ask('GET userStairGame')).userStairGame as { bestRecord: number };
  expect(bestRecord).toBeLessThan(400);
});

it('gives no more coins than the time played allows, and none after a day’s first plays', async () => {
  const before = pop();
  const endBonusRound = async (userStairGamePlayId: number) =>
    (await ask('POST endPoppingtime', { userStairGamePlayId })).statusCode;
  const hasty = await begin(0);
  expect((await end(hasty, 100, 100)).coinAmount).toBe(0);
  expect([await endBonusRound(hasty), pop() - before]).toEqual([400, 0]);
  const short = await begin(0);
  world.pass(3000);
  expect((await end(short, 100, 100)).coinAmount).toBeLessThan(30);

  for (let play = 2; play < REWARDED_PLAYS; play += 1) {
    setHearts(world.store, mia.uid, 5);
    await begin(0);
  }
  // The app uses this to warn players before they watch an ad for more hearts: further plays bring no coins today.
  expect((await ask('GET userStairGame')).userStairGame).toMatchObject({ canWinCoins: false });
  setHearts(world.store, mia.uid, 5);
  const late = await begin(0);
  world.pass(60_000);
  expect([(await end(late, 200, 100)).coinAmount, await endBonusRound(late)]).toEqual([0, 400]);
});

it('gives the POP of the bonus round once, after a play that had a bonus coin', async () => {
  // A player's first play always has a bonus coin.
  const [first, plain, lucky] = [await begin(1), await begin(1), await begin(0)];
  world.pass(30_000);
  const endBonusRound = async (userStairGamePlayId: number) =>
    (await ask('POST endPoppingtime', { userStairGamePlayId })).statusCode;
  expect(await endBonusRound(lucky)).toBe(400);
  for (const play of [first, plain, lucky]) await end(play, 40, 0);
  const before = pop();
  const answers = [];
  for (const play of [first, plain, lucky, lucky]) answers.push(await endBonusRound(play));
  expect(answers).toEqual([200, 400, 200, 400]);
  expect(pop() - before).toBe(200);
});
