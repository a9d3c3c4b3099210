import { afterEach, expect, it } from 'vitest';
import type { SecondAttendanceDay } from '../../../src/api/secondAnniversary/records.ts';
import { DAY } from '../../store/Clock.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { chooseEvents } from '../shared/currentEvents.ts';
import { saveVerified } from '../verification/verified.ts';

let world: TestWorld;
afterEach(() => world.close());

it('gives a verified player the next reward in order, once a day', async () => {
  world = await openTestWorld();
  chooseEvents(world.store, ['fourthAnniversary']);
  const mia = await world.addPlayer('mia');
  // The setting `clock` holds how far the server's time is ahead of the real one.
  const start = Date.parse('2027-09-05T03:00:00Z') - Date.now();
  const onDay = (day: number) => world.store.setSetting('clock', String(start + day * DAY));
  const info = async () => (await world.call('GET /secondAnniversary/attendanceInfo', {}, mia)).body;
  const take = async (attendanceId: number) =>
    (await world.call('POST /secondAnniversary/receiveAttendanceReward', { attendanceId }, mia)).body
      .statusCode;
  const tickets = () => world.store.ledger.amount(mia.uid, 'item', 6875);

  onDay(0);
  const [first, second, third] = ((await info()).modifiedInfoes as { id: number }[]).map(({ id }) => id);
  if (!first || !second || !third) throw new Error('no days');
  expect(await take(first)).toBe(400);
  saveVerified(world.store, mia.uid, 'phone', '01012345678');
  expect([await take(second), await take(first), await take(first), await take(second)]).toEqual([
    400, 200, 400, 400,
  ]);
  expect(tickets()).toBe(1);
  const after = await info();
  expect(after).toMatchObject({ canReceive: false, phoneNumVerify: true });
  expect((after.modifiedInfoes as SecondAttendanceDay[]).filter((day) => day.userAttendance)).toMatchObject([
    { id: first },
  ]);

  onDay(3);
  expect([await take(third), await take(second)]).toEqual([400, 200]);
  chooseEvents(world.store, ['thirdAnniversaryUS']);
  onDay(4);
  // An app that stayed open may still send the id of a day of the earlier party.
  expect(await take(third)).toBe(400);
  chooseEvents(world.store, []);
  expect(await info()).toMatchObject({ modifiedInfoes: [], canReceive: false });
});
