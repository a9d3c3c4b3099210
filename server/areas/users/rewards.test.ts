import { afterEach, beforeEach, expect, it } from 'vitest';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { saveVerified } from '../verification/verified.ts';

let world: TestWorld;
beforeEach(async () => {
  world = await openTestWorld();
});
afterEach(() => world.close());

it('gives the check-in’s reward once a day, and only to verified players', async () => {
  const mia = await world.addPlayer('mia');
  const checkIn = async () => (await world.call('POST /users/reward/attendance', {}, mia)).body.statusCode;
  const before = world.store.ledger.amount(mia.uid, 'pop');
  expect(await checkIn()).toBe(400);
  saveVerified(world.store, mia.uid, 'phone', '01012345678');
  expect([await checkIn(), await checkIn()]).toEqual([200, 400]);
  expect(world.store.ledger.amount(mia.uid, 'pop')).toBe(before + 500);
});

it.each([
  ['US', '10 a.m., then 2 p.m. on the next day', 28, 1],
  ['US', 'one day missed', 48.5, 0],
  ['KR', 'one day missed', 28, 0],
])('counts check-ins in a row by the player’s local days: %s, %s', async (region, _, hours, continuity) => {
  // 10 a.m. in New York, 11 p.m. in Korea.
  world.store.now = () => Date.parse('2027-06-07T14:00:00Z');
  const mia = await world.addPlayer('mia', region);
  saveVerified(world.store, mia.uid, 'phone', '01012345678');
  await world.call('POST /users/reward/attendance', {}, mia);
  world.pass(hours * 3_600_000);
  const { body } = await world.call('GET /users/loginInformation', {}, mia);
  expect(body.latestLoginInformation).toEqual({ rewarded: false, continuity });
});
