import { afterEach, expect, it } from 'vitest';
import { DAY } from '../../store/Clock.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';

let world: TestWorld;
afterEach(() => world.close());

it('gives six prizes a day: one for each play, and none for a play that was too short', async () => {
  world = await openTestWorld();
  const mia = await world.addPlayer();
  // With luck 0 every draw gives the first prize of the list: 30 POP.
  world.store.setSetting('luck', '0');
  const before = world.store.ledger.amount(mia.uid, 'pop');
  const earned = () => world.store.ledger.amount(mia.uid, 'pop') - before;
  const draw = async (play: number) => {
    const headers = { 'idempotency-key': `play ${play}` };
    return (await world.call('POST /kuji/drawAttendance', {}, mia, headers)).body;
  };
  // Also begins a play, unless one is running.
  const count = async () => (await world.call('GET /kuji/checkAttendanceCountV2', {}, mia)).body;
  let time = 0;
  const pass = (milliseconds: number) => world.store.setSetting('clock', String((time += milliseconds)));

  pass(5000);
  // No play has begun yet.
  expect((await draw(-1)).statusCode).toBe(400);
  expect(await count()).toMatchObject({ howManyTimeWatchAd: 0, watchAdLimit: 6 });
  expect((await draw(0)).statusCode).toBe(400);
  pass(5000);
  const first = await draw(1);
  expect(first.drawResult).toMatchObject({ type: 'pop', name: '30 POP' });
  expect(await draw(1)).toEqual(first);
  expect((await draw(2)).statusCode).toBe(400);
  expect(await count()).toMatchObject({ howManyTimeWatchAd: 1 });
  for (let play = 3; play < 10; play += 1) {
    pass(5000);
    await draw(play);
  }
  expect([await count(), earned()]).toMatchObject([{ howManyTimeWatchAd: 6 }, 180]);
  expect((await draw(10)).statusCode).toBe(400);

  pass(DAY);
  await count();
  pass(5000);
  await draw(11);
  expect([await count(), earned()]).toMatchObject([{ howManyTimeWatchAd: 1 }, 210]);

  // A tester sets the clock back.
  pass(-3 * DAY);
  await count();
  pass(5000);
  await draw(12);
  expect([await count(), earned()]).toMatchObject([{ howManyTimeWatchAd: 1 }, 240]);
});
