import { expect, it } from 'vitest';
import { ORDINARY_DRAW } from '../../../src/api/items/records.ts';
import { collections, drawFrom, rarityOdds, outcomes, type EdibleRarity } from '../../content/index.ts';
import { POP_FOR_A_CUBE, worthOf } from './gains.ts';
import { habits } from './habits.ts';
import { drawsADay, gainOfAll, playYear, type PlayedDay } from './playYear.ts';
import { gainsOfTwoAccounts } from './twoAccounts.ts';

const worthOfADay = (days: readonly PlayedDay[]) =>
  worthOf(gainOfAll(days.flatMap(({ deeds }) => deeds))) / days.length;

it.each(
  Object.entries(habits).flatMap(([name, habit]) => ['KR', 'US'].map((region) => ({ name, habit, region }))),
)('a $name player in $region can draw 10 to 20 fidgets a day without paying', ({ habit, region }) => {
  const draws = drawsADay(playYear(habit, region));
  expect(draws).toBeGreaterThan(10);
  expect(draws).toBeLessThan(20);
});

it.each(['KR', 'US'])('in %s no game or party brings more than a third of a day’s earnings', (region) => {
  const days = playYear(habits.daily, region);
  const extras = days.flatMap((day) => day.extras);
  const sources = [...new Set(extras.map(({ source }) => source))];
  expect(sources).toEqual(expect.arrayContaining(['stairs', 'moles', 'postcards', 'advent', 'newSemester']));
  const tooMuch = sources.filter((source) => {
    const daysOn = days.filter((day) => day.extras.some((deed) => deed.source === source)).length;
    return (
      worthOf(gainOfAll(extras.filter((deed) => deed.source === source))) / daysOn > worthOfADay(days) / 3
    );
  });
  expect(tooMuch).toEqual([]);
});

it('two accounts of one person earn less from each other than 20 minutes of play bring', () => {
  expect(gainsOfTwoAccounts().all).toBeLessThan(worthOfADay(playYear(habits.daily, 'KR')));
});

it('the black hole gives less POP for drawn fidgets than any draw costs', () => {
  const worth = new Map<string, number>();
  const rarestFirst: EdibleRarity[] = ['FAIRY', 'LEGENDARY', 'UNIQUE', 'EPIC', 'RARE', 'COMMON'];
  for (const rarity of rarestFirst) {
    const all = outcomes[rarity].reduce((sum, { weight }) => sum + weight, 0);
    // `repeats`: a fidget of the same rarity comes out, and is thrown in again.
    const [total, repeats] = outcomes[rarity].reduce(
      ([sum, same], { weight, pop = 0, cube = 0, fidgetRarity }) =>
        fidgetRarity === rarity
          ? [sum, same + weight]
          : [sum + weight * (pop + cube * POP_FOR_A_CUBE + (worth.get(fidgetRarity ?? '') ?? 0)), same],
      [0, 0],
    );
    worth.set(rarity, total / (all - repeats));
  }
  const ordinary = rarestFirst.reduce(
    (sum, rarity) => sum + rarityOdds[rarity] * (worth.get(rarity) ?? 0),
    0,
  );
  expect(ordinary).toBeLessThan(ORDINARY_DRAW.price);

  let seed = 0;
  const evenly = () => (seed = (seed + 0.618033988749895) % 1);
  for (const collection of collections.filter(({ drawCost }) => drawCost)) {
    let back = 0;
    for (let times = 0; times < 20_000; times++)
      back += worth.get(drawFrom(collection, evenly)?.rarity ?? '') ?? 0;
    expect(back / 20_000).toBeLessThan(collection.drawCost ?? 0);
  }
});
