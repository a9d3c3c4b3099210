import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type {
  CategorizeGameInfo,
  CategorizeGameRankInfo,
  CategorizeGameStart,
} from '../../../src/api/categorizeGame/records.ts';
import { isResident } from '../../content/index.ts';
import { DAY, fromKoreanTime, HOUR, koreanDay, MINUTE } from '../../store/Clock.ts';
import type { Tester } from '../../world/addTester.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';

let world: TestWorld;
let mia: Tester;
let now = 0;
beforeEach(async () => {
  world = await openTestWorld();
  mia = await world.addPlayer('mia');
  // Early enough that a few plays end on the same day.
  now = fromKoreanTime(koreanDay(world.store.now())) + 12 * HOUR;
  world.store.now = () => now;
});
afterEach(async () => {
  vi.restoreAllMocks();
  await world.close();
});

const ask = async (route: string, input = {}, player = mia) =>
  (await world.call(`${route.replace(' ', ' /categorizeGame/')}`, input, player)).body;
const pop = () => world.store.ledger.amount(mia.uid, 'pop');
/** With `random` 0 the play has a bonus round, "popping time"; with 1 it has none. */
const start = async (random = 1, player = mia) => {
  vi.spyOn(Math, 'random').mockReturnValue(random);
  const reply = (await ask('POST startGame', {}, player)) as unknown as CategorizeGameStart;
  return { id: reply.categorizeGamePlay?.id ?? 0, isPoppingTime: reply.isPoppingTime };
};
const end = async (categorizeGamePlayId: number, totalPoints: number, player = mia) =>
  (await ask('POST endGame', { categorizeGamePlayId, totalPoints }, player)).categorizeGameResult;
const rank = async (targetDate = 'today', player = mia) =>
  (await ask('GET rank', { targetDate }, player)) as unknown as CategorizeGameRankInfo;

it('has different characters in each of the six plays of a day, two for each side', async () => {
  const seen = new Set<string>();
  for (let play = 0; play < 6; play += 1) {
    const info = (await ask('GET info')).categorizeGameInfo as CategorizeGameInfo;
    const [left, right] = [info.leftCategorizeGameCharacters, info.rightCategorizeGameCharacters];
    expect(info.currentPlayCount).toBe(play);
    expect([...left, ...right].map(({ direction }) => direction)).toEqual(['left', 'left', 'right', 'right']);
    for (const { normalImage } of [...left, ...right]) seen.add(normalImage);
    expect((await start()).id).toBeGreaterThan(0);
  }
  expect(seen.size).toBe(24);
  expect((await ask('POST startGame')).statusCode).toBe(400);
});

it('rewards a play once, only for its own player and not before it can be over, and caps impossible scores', async () => {
  const leo = await world.addPlayer('leo');
  const before = pop();
  const [plain, lucky] = [await start(1), await start(0)];
  expect([plain.isPoppingTime, lucky.isPoppingTime]).toEqual([false, true]);
  now += 30_000;
  expect(await end(plain.id, 8000)).toBeNull();
  now += 30_000;
  expect(await end(plain.id, 8000, leo)).toBeNull();
  const bonuses = { resultBasicPopBonus: 10, resultPointsPopBonus: 20, resultPoppingTimePopBonus: 0 };
  expect(await end(plain.id, 8000)).toEqual({ totalPoints: 8000, ...bonuses });
  expect(await end(plain.id, 8000)).toBeNull();
  expect(pop() - before).toBe(30);
  now += 20 * MINUTE;
  expect(await end(lucky.id, 10_000_000)).toEqual({
    totalPoints: 60_000,
    resultBasicPopBonus: 10,
    resultPointsPopBonus: 60,
    resultPoppingTimePopBonus: 20,
  });
});

it('ranks the players and computer players of one edition by their best play of a day', async () => {
  const leo = await world.addPlayer('leo');
  const yuna = await world.addPlayer('yuna', 'KR');
  const ranked = (await rank()).rankUsers;
  expect(ranked.length).toBeGreaterThan(5);
  expect(ranked.every(({ uid }) => isResident(uid))).toBe(true);
  for (const [player, points] of [
    [mia, 40_000],
    [leo, 50_000],
    [mia, 600],
    [yuna, 55_000],
  ] as const) {
    const { id } = await start(1, player);
    now += MINUTE;
    await end(id, points, player);
  }
  const { rankUsers, myPlayRecords } = await rank();
  expect(rankUsers.slice(0, 2).map(({ username, totalPoints }) => [username, totalPoints])).toEqual([
    ['leo', 50_000],
    ['mia', 40_000],
  ]);
  expect(rankUsers.some(({ uid }) => uid === yuna.uid)).toBe(false);
  expect(rankUsers.map(({ totalPoints }) => totalPoints)).toEqual(
    rankUsers.map(({ totalPoints }) => totalPoints).sort((one, other) => other - one),
  );
  expect(myPlayRecords.map(({ totalPoints }) => totalPoints)).toEqual([40_000, 600]);

  const today = koreanDay(now);
  const countAtNoon = rankUsers.length;
  now += DAY;
  const later = await rank(today);
  // Some computer players play in the evening.
  expect(later.rankUsers.length).toBeGreaterThan(countAtNoon);
  expect([later.myPlayRecords.length, (await rank()).myPlayRecords.length]).toEqual([2, 0]);
});

it('ranks some computer players already at midnight, the last of them easy to beat', async () => {
  const midnight = fromKoreanTime(koreanDay(now));
  const yuna = await world.addPlayer('yuna', 'KR');
  for (let day = 0; day < 40; day += 1)
    for (const player of [mia, yuna]) {
      now = midnight + day * DAY + MINUTE;
      const { rankUsers } = await rank('today', player);
      expect(rankUsers.length, `${player.username}, day ${day}`).toBeGreaterThan(3);
      expect(rankUsers.at(-1)?.totalPoints).toBeLessThan(4000);
    }
});
