import { expect, it } from 'vitest';
import { MoleGameCharacterType, type MoleDifficulty } from '@/api/moleGame/records';
import { HoleStatus } from './Hole';
import { MoleRound, ROUND_MS, type MoleEvent } from './MoleRound';

const FRAME = 16;

const character = (id: number, type: MoleGameCharacterType) => ({
  id,
  type,
  normalImage: '',
  normalImageWithPop: '',
  hitImage: '',
});

/** Always the same luck: 0 takes the first of all holes and characters, and makes every monster carry POP. */
function begin(difficulty: Partial<MoleDifficulty> = {}, luck: () => number = () => 0) {
  const events: MoleEvent[] = [];
  const round = new MoleRound(
    {
      moleGame: { catchPopBonus: 30 },
      difficultyInfo: {
        firstPatternSpeed: 800,
        secondPatternSpeed: 1000,
        thirdPatternSpeed: 1200,
        zodavProb: 0,
        hasPopProb: 0.3,
        maxCatchPopBonus: 100,
        ...difficulty,
      },
      characterInfoList: [
        character(1, MoleGameCharacterType.MONSTER),
        character(2, MoleGameCharacterType.ZODAV),
      ],
    },
    (event) => events.push(event),
    luck,
  );
  const run = (time: number) => {
    for (let passed = 0; passed < time; passed += FRAME) round.step(FRAME);
  };
  const count = (type: MoleEvent['type']) => events.filter((event) => event.type === type).length;
  const whoIsUp = () =>
    round.holes.filter(({ status }) => status === HoleStatus.UP).map(({ index }) => index);
  return { round, run, count, whoIsUp };
}

it('sends the first one at once and the next when more than its time has passed', () => {
  const { round, count, whoIsUp } = begin();
  round.step(0);
  expect(whoIsUp()).toEqual([0]);
  round.step(800);
  expect(count('up')).toBe(1);
  round.step(1);
  expect(count('up')).toBe(2);
});

it('gets busier with the time, also when a long frame passes both borders', () => {
  const { round, run } = begin();
  const levels = [0.39, 0.41, 0.69, 0.71].map((share) => {
    run(share * ROUND_MS - round.now);
    return round.level;
  });
  expect(levels).toEqual([1, 2, 2, 3]);

  const stalled = begin();
  stalled.run(1000);
  stalled.round.step(0.8 * ROUND_MS);
  expect(stalled.round.level).toBe(3);
});

it('counts a monster once, two at the same moment, and nobody who is gone', () => {
  const { round, run, whoIsUp } = begin({ firstPatternSpeed: 100 });
  run(160);
  expect(whoIsUp()).toEqual([0, 1]);
  expect([0, 1, 0, 5].map((hole) => round.hit(hole))).toEqual([true, true, false, false]);
  expect(round.points).toBe(200);
  run(400);
  expect(round.holes[0]?.status).not.toBe(HoleStatus.CATCHED);
});

it('lets nobody hit for a while after the wrong one', () => {
  const draws = [0, 0.99, 0];
  // Hole, kind, character: the first to come up is a friend, all others are monsters.
  const { round, run, whoIsUp } = begin({ zodavProb: 0.5 }, () => draws.shift() ?? 0);
  run(900);
  expect(round.hit(0)).toBe(true);
  expect(round.points).toBe(0);
  const [monster = -1] = whoIsUp();
  expect(round.hit(monster)).toBe(false);
  run(1160);
  const [next = -1] = whoIsUp();
  expect(round.hit(next)).toBe(true);
  expect(round.points).toBe(100);
});

it('brings POP from the second pattern on, until a catch finds the limit reached', () => {
  const { round, run, whoIsUp } = begin();
  run(800);
  expect(round.holes[0]?.hasPop).toBe(false);
  run(0.41 * ROUND_MS - round.now);
  const purse: number[] = [];
  while (purse.length < 5) {
    const carrier = whoIsUp().find((hole) => round.holes[hole]?.hasPop);
    if (carrier === undefined) run(FRAME);
    else if (round.hit(carrier)) purse.push(round.pop);
  }
  expect(purse).toEqual([30, 60, 90, 120, 120]);
  run(3000);
  expect(round.holes.some(({ hasPop }) => hasPop)).toBe(false);
});

it('ends on time; whoever ducks may still be hit', () => {
  const { round, run, count, whoIsUp } = begin({ firstPatternSpeed: 300 });
  run(ROUND_MS);
  expect(count('timeUp')).toBe(1);
  const [last = -1] = whoIsUp();
  expect(round.hit(last)).toBe(true);
  run(400);
  expect(whoIsUp()).toEqual([]);
  expect(round.holes.every(({ status }) => status === HoleStatus.READY)).toBe(true);
});
