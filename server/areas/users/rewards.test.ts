import { afterEach, beforeEach, expect, it } from 'vitest';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { saveVerified } from '../verification/verified.ts';

let world: TestWorld;
beforeEach(async () => {
  world = await openTestWorld();
});
afterEach(() => world.close());

it('pays the check-in once a day, and only to verified players', async () => {
  const mia = await world.addPlayer('mia');
  const checkIn = async () => (await world.call('POST /users/reward/attendance', {}, mia)).body.statusCode;
  const before = world.store.ledger.amount(mia.uid, 'pop');
  expect(await checkIn()).toBe(400);
  saveVerified(world.store, mia.uid, 'phone', '01012345678');
  expect([await checkIn(), await checkIn()]).toEqual([200, 400]);
  expect(world.store.ledger.amount(mia.uid, 'pop')).toBe(before + 500);
});
