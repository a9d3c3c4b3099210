import { afterEach, beforeEach, expect, it } from 'vitest';
import { runCommand } from '../../world/commands.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';

let world: TestWorld;
beforeEach(async () => {
  world = await openTestWorld();
});
afterEach(() => world.close());

const send = async (phoneNumber: string) => {
  await world.call('POST /verification/verificationCode', { phoneNumber, location: 'LOGGED_IN' });
  const sql = 'SELECT message FROM outbox WHERE address = ? ORDER BY id DESC';
  return /\d{6}/.exec(world.store.one<{ message: string }>(sql, phoneNumber)?.message ?? '')?.[0];
};
const check = async (phoneNumber: string, verificationCode = 'x', by?: { token: string }) => {
  const input = { phoneNumber, verificationCode, clientToken: 'phone-1', regionCode: 'KR' };
  return (await world.call('POST /verification/verifyV2', input, by)).body.result;
};

it('ends the guessing also when every code is for another number', async () => {
  const numbers = Array.from({ length: 60 }, (_, at) => `010${10_000_000 + at}`);
  await Promise.all(numbers.map((number) => check(number)));
  const code = await send('01012345678');
  expect(await check('01012345678', code)).toMatchObject({ error: 'MAX_TRIAL_EXCEEDED' });
  runCommand(world.store, '', ['clock', '+1h']);
  expect(await check('01012345678', await send('01012345678'))).toMatchObject({ verified: true });
});

it('accepts the right code again from the player whose answer was lost', async () => {
  const mia = await world.addPlayer('mia', 'KR');
  const leo = await world.addPlayer('leo', 'KR');
  const code = await send('01012345678');
  expect(await check('01012345678', code, mia)).toMatchObject({ verified: true });
  expect(await check('01012345678', code, mia)).toMatchObject({ verified: true });
  expect(await check('01012345678', code, leo)).toMatchObject({ error: 'TIME_EXPIRED' });
  expect(await check('01012345678', code)).toMatchObject({ error: 'TIME_EXPIRED' });
});
