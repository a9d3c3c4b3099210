import { afterEach, beforeEach, expect, it } from 'vitest';
import {
  getDoorStatus,
  type AdventCalendarDay,
  type AdventCalendarInfo,
  type AdventCalendarReward,
} from '../../../src/api/adventCalendars/records.ts';
import { PARTY_OVER } from '../../../src/api/records.ts';
import { doorCalendarNames, isInSeason, type DoorCalendarName } from '../../content/home/calendar.ts';
import { doorCalendars } from '../../content/parties/doorCalendars/index.ts';
import { DAY, koreanDay } from '../../store/Clock.ts';
import type { Tester } from '../../world/addTester.ts';
import { runCommand } from '../../world/commands.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { saveVerified } from '../verification/verified.ts';

let world: TestWorld;
beforeEach(async () => void (world = await openTestWorld()));
afterEach(() => world.close());

/** The days of 2028 on which an edition has a calendar. */
const seasonOf = (name: DoorCalendarName, regionCode: string) =>
  Array.from({ length: 366 }, (_, at) => koreanDay(Date.UTC(2028, 0, 1 + at))).filter((day) =>
    isInSeason(name, day, regionCode),
  );
const season = seasonOf('advent', 'US');
/** The days of the season by number: 1 is the first, 0 the one before. */
const dayOf = (number: number) => koreanDay(Date.parse(season[0] ?? '') + (number - 1) * DAY);

const goTo = (time: string) => runCommand(world.store, ['clock', time]);

async function doorsOf(player: Tester): Promise<AdventCalendarDay[]> {
  const { body } = await world.call('GET /adventCalendars/adventCalendarInfo', {}, player);
  return (body.adventCalendarInfo as AdventCalendarInfo).adventCalendarDays;
}

/** A letter for each door: [a]lready opened, [c]an be opened today, [n]ot opened on its day, [w]ill open later. */
const doorStates = async (player: Tester) =>
  (await doorsOf(player)).map((day) => getDoorStatus(day)[0]?.toLowerCase()).join('');

async function open(player: Tester, day: number, claims = {}): Promise<AdventCalendarReward | null> {
  const door = (await doorsOf(player))[day - 1];
  const request = {
    adventCalendarId: door?.adventCalendarId,
    adventCalendarDayId: door?.id,
    isAdReward: false,
    isLastDay: false,
    ...claims,
  };
  const { body } = await world.call('POST /adventCalendars/rewardAdventCalendarDay', request, player);
  return body.adventCalendarReward as AdventCalendarReward | null;
}

const countGifts = (player: Tester) =>
  world.store.one<{ count: number }>(
    `SELECT count(*) AS count FROM deals WHERE uid = ? AND reason = 'advent'`,
    player.uid,
  )?.count;

it('opens today’s door and three missed ones a day, each once, whatever the app claims', async () => {
  const mia = await world.addPlayer();
  goTo(`${dayOf(0)}T23:00`);
  expect(await doorStates(mia)).toBe('w'.repeat(18));
  expect(await open(mia, 1)).toBeNull();
  goTo(`${dayOf(5)}T23:59`);
  expect(await doorStates(mia)).toBe(`nnnnc${'w'.repeat(13)}`);
  expect(await open(mia, 6, { isAdReward: true })).toBeNull();
  expect(await open(mia, 18, { isLastDay: true })).toBeNull();
  // From two devices at once.
  const both = await Promise.all([open(mia, 5), open(mia, 5, { isAdReward: true })]);
  expect(both.filter(Boolean)).toHaveLength(1);
  expect(countGifts(mia)).toBe(1);

  // Three missed doors may be opened a day, with or without an ad. Today's door is not one of them.
  const missed = [];
  for (const day of [1, 2, 3, 4]) missed.push(!!(await open(mia, day, { isAdReward: day % 2 === 0 })));
  expect(missed).toEqual([true, true, true, false]);
  const status = await world.call('GET /adventCalendars/adAvailableStatus', {}, mia);
  expect(status.body.adAvailableStatus).toBe(false);
  goTo(`${dayOf(6)}T00:01`);
  expect(await doorStates(mia)).toBe(`aaanac${'w'.repeat(12)}`);
  expect(await open(mia, 4)).not.toBeNull();
  expect(await runCommand(world.store, ['check'])).toMatchObject({ isClean: true });
});

it('lets a player who began late open all doors until the season ends', async () => {
  const mia = await world.addPlayer();
  const waiting = [];
  for (let date = 18; date <= 23; date += 1) {
    goTo(`${dayOf(date)}T12:00`);
    for (let day = 1; day <= 17; day += 1) await open(mia, day);
    waiting.push((await doorStates(mia)).replace(/[^nw]/g, '').length);
  }
  // This also counts the last door, which can be opened only after all the others.
  expect(waiting).toEqual([15, 12, 9, 6, 3, 0]);
  expect(await doorStates(mia)).toBe(`${'a'.repeat(17)}c`);
  goTo(`${dayOf(season.length)}T23:00`);
  expect(await open(mia, 18)).not.toBeNull();
  expect(await doorStates(mia)).toBe('a'.repeat(18));
  const leo = await world.addPlayer('leo');
  const late = { adventCalendarDayId: (await doorsOf(leo))[2]?.id };
  goTo(`${dayOf(season.length + 1)}T00:01`);
  const { body } = await world.call('POST /adventCalendars/rewardAdventCalendarDay', late, leo);
  expect(body.adventCalendarReward).toBeNull();
  const info = await world.call('GET /adventCalendars/adventCalendarInfo', {}, leo);
  expect(info.body.statusCode).toBe(PARTY_OVER);
  // A year later, the calendar begins anew with all doors closed.
  goTo(`${dayOf(1).replace('2028', '2029')}T12:00`);
  expect(await doorStates(mia)).toBe(`c${'w'.repeat(17)}`);
});

it('asks Korean players for a verified phone number', async () => {
  const yuna = await world.addPlayer('yuna', 'KR');
  goTo(`${seasonOf('advent', 'KR')[1]}T12:00`);
  expect(await doorStates(yuna)).toBe(`nc${'w'.repeat(16)}`);
  expect(await open(yuna, 2)).toBeNull();
  saveVerified(world.store, yuna.uid, 'phone', '01012345678');
  expect(await open(yuna, 2)).not.toBeNull();
});

it.each(['0', '0.4', '0.6', '0.8', '0.999'])(
  'still names the gift of a door after it was opened, with the random number %s',
  async (luck) => {
    const mia = await world.addPlayer();
    runCommand(world.store, ['luck', luck]);
    for (const day of [1, 6]) {
      goTo(`${dayOf(day)}T12:00`);
      const gift = await open(mia, day);
      const door = (await doorsOf(mia))[day - 1];
      const taken = door?.userAdventCalendarReward ?? {};
      const { body } = await world.call('GET /adventCalendars/alreadyRewardedItem', { ...taken }, mia);
      expect(body.adventCalendarReward).toEqual(gift);
      const offer = { adventCalendarDayId: door?.id };
      const { body: gifts } = await world.call('GET /adventCalendars/adventCalendarRewards', offer, mia);
      expect((gifts.adventCalendarRewards as AdventCalendarReward[]).map(({ id }) => id)).toContain(gift?.id);
    }
  },
);

const editions = ['KR', 'US'].flatMap((regionCode) =>
  doorCalendarNames.flatMap((name) => {
    const season = seasonOf(name, regionCode);
    return season.length ? [{ name, regionCode, season }] : [];
  }),
);

it.each(editions)(
  'lets a player who comes every day open all doors of $name in $regionCode',
  async ({ name, regionCode, season }) => {
    const mia = await world.addPlayer('mia', regionCode);
    saveVerified(world.store, mia.uid, 'phone', '01012345678');
    const { length } = doorCalendars[name].doors;
    for (const [at, day] of season.slice(0, length).entries()) {
      goTo(`${day}T12:00`);
      expect(await open(mia, at + 1), day).not.toBeNull();
    }
    expect(await doorStates(mia)).toBe('a'.repeat(length));
  },
);
