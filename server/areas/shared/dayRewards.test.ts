import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { DayCalendar } from '../../content/parties/DayCalendar.ts';
import type { Tester } from '../../world/addTester.ts';
import { runCommand } from '../../world/commands.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { calendarProgress, giveCalendarReward } from './dayRewards.ts';

let firstDay: string;
vi.mock('../../content/home/calendar.ts', async (original) => ({
  ...(await original<object>()),
  firstDayOf: () => firstDay,
}));

let world: TestWorld;
let mia: Tester;
beforeEach(async () => {
  world = await openTestWorld();
  mia = await world.addPlayer();
});
afterEach(() => world.close());

const winter: DayCalendar = {
  name: 'winter',
  parties: ['thirdAnniversaryUS'],
  days: [{ pop: 1 }, { avatarId: 40 }],
};

function takeOn([day, since]: readonly [day: string, firstDay: string]) {
  firstDay = since;
  runCommand(world.store, ['clock', `${day}T12:00`]);
  return giveCalendarReward(world.store, mia, winter, 1) !== undefined;
}

// Each case: a day on which Mia takes the reward, with the season's first day; a second such pair; and whether Mia gets the
// reward the second time, too.
it.each([
  ['not again after New Year', ['2026-12-30', '2026-11-15'], ['2027-01-02', '2026-11-15'], false],
  ['again next winter', ['2026-12-30', '2026-11-15'], ['2027-11-15', '2027-11-15'], true],
  [
    'not again if the event is postponed after its start',
    ['2026-11-16', '2026-11-15'],
    ['2026-12-20', '2026-12-20'],
    false,
  ],
  [
    'not again if the event is postponed beyond New Year',
    ['2026-12-30', '2026-11-15'],
    ['2027-01-10', '2027-01-10'],
    false,
  ],
  [
    'again in a second season of the same year',
    ['2027-01-12', '2027-01-10'],
    ['2027-12-20', '2027-12-20'],
    true,
  ],
] as const)('gives each day’s reward once a season: %s', (_, first, second, isNew) => {
  expect(takeOn(first)).toBe(true);
  expect(takeOn(second)).toBe(isNew);
  // The next reward has to wait until tomorrow if one was given just now.
  expect(calendarProgress(world.store, mia, winter)).toEqual({ taken: [1], next: 2, isDue: !isNew });
  // The calendar has only two days.
  expect(giveCalendarReward(world.store, mia, winter, 3)).toBeUndefined();
});

it('recognises rewards that were stored with the year instead of the season’s first day', () => {
  runCommand(world.store, ['clock', '2026-12-27T12:00']);
  world.store.ledger.settle(mia.uid, { give: { pop: 1 }, reason: 'winter', key: 'winter:2026:1' });
  expect(takeOn(['2026-12-28', '2026-11-15'])).toBe(false);
  expect(takeOn(['2027-11-15', '2027-11-15'])).toBe(true);
});
