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

/** By default `random` returns 0: the first free hole, the first character, and from level 2 on POP with every monster. */
function begin(difficulty: Partial<MoleDifficulty> = {}, random: () => number = () => 0) {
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
    random,
  );
  const run = (time: number) => {
    for (let passed = 0; passed < time; passed += FRAME) round.step(FRAME);
  };
  const count = (type: MoleEvent['type']) => events.filter((event) => event.type === type).length;
  const holesUp = () =>
    round.holes.filter(({ status }) => status === HoleStatus.UP).map(({ index }) => index);
  return { round, run, count, holesUp };
}

it('sends the first character at once, and the next after more than 800 ms', () => {
  const { round, count, holesUp } = begin();
  round.step(0);
  expect(holesUp()).toEqual([0]);
  round.step(800);
  expect(count('up')).toBe(1);
  round.step(1);
  expect(count('up')).toBe(2);
});

it('reaches level 2 after 40 and level 3 after 70 percent of its time, also within one long frame', () => {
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

it('counts one hit for each monster, and none on an empty hole', () => {
  const { round, run, holesUp } = begin({ firstPatternSpeed: 100 });
  run(160);
  expect(holesUp()).toEqual([0, 1]);
  expect([0, 1, 0, 5].map((hole) => round.hit(hole))).toEqual([true, true, false, false]);
  expect(round.points).toBe(200);
  run(400);
  expect(round.holes[0]?.status).not.toBe(HoleStatus.CATCHED);
});

it('ignores hits for a while after the player has hit a friend (`ZODAV`)', () => {
  // They choose the first character: its hole, that it is a friend, and which friend. All later ones are monsters.
  const randomNumbers = [0, 0.99, 0];
  const { round, run, holesUp } = begin({ zodavProb: 0.5 }, () => randomNumbers.shift() ?? 0);
  run(900);
  expect(round.hit(0)).toBe(true);
  expect(round.points).toBe(0);
  const [monster = -1] = holesUp();
  expect(round.hit(monster)).toBe(false);
  run(1160);
  const [next = -1] = holesUp();
  expect(round.hit(next)).toBe(true);
  expect(round.points).toBe(100);
});

it('gives POP for monsters from level 2 on, until the limit is reached', () => {
  const { round, run, holesUp } = begin();
  run(800);
  expect(round.holes[0]?.hasPop).toBe(false);
  run(0.41 * ROUND_MS - round.now);
  const popAfterHits: number[] = [];
  while (popAfterHits.length < 5) {
    const carrier = holesUp().find((hole) => round.holes[hole]?.hasPop);
    if (carrier === undefined) run(FRAME);
    else if (round.hit(carrier)) popAfterHits.push(round.pop);
  }
  expect(popAfterHits).toEqual([30, 60, 90, 120, 120]);
  run(3000);
  expect(round.holes.some(({ hasPop }) => hasPop)).toBe(false);
});

it('ends on time, and still counts a hit on a character that is going down', () => {
  const { round, run, count, holesUp } = begin({ firstPatternSpeed: 300 });
  run(ROUND_MS);
  expect(count('timeUp')).toBe(1);
  const [last = -1] = holesUp();
  expect(round.hit(last)).toBe(true);
  run(400);
  expect(holesUp()).toEqual([]);
  expect(round.holes.every(({ status }) => status === HoleStatus.READY)).toBe(true);
});
