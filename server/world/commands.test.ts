import { afterAll, beforeAll, expect, it } from 'vitest';
import { runCommand } from './commands.ts';
import { openTestWorld, type TestWorld } from './openTestWorld.ts';

let world: TestWorld;
beforeAll(async () => {
  world = await openTestWorld();
  await runCommand(world.store, ['player', 'fifteenletters1']);
});
afterAll(() => world.close());

it.each([
  ['a player who could not sign in', ['player', 'Mia']],
  ['a player who could not sign in with the number after their name', ['player', 'fifteenletters1']],
  ['a player of no edition', ['player', 'mia', 'kr']],
  ['the players of a scene to no edition', ['scene', 'traders', 'kr']],
])('refuses to add %s', async (_, words) => {
  await expect(async () => runCommand(world.store, words)).rejects.toThrow('Choose');
});

it('a player can be suspended for a million years, and let in again', async () => {
  const { username, password, token } = await world.addPlayer('leo');
  const signIn = async () => {
    const input = { username, plainPassword: password, clientToken: '', regionCode: 'US', deviceId: '' };
    return (await world.call('POST /users/signIn', input)).body.userPenalty;
  };
  const login = async () => (await world.call('POST /users/onLogin', {}, { token })).status;
  await runCommand(world.store, ['bar', username, '9999999999']);
  expect([await signIn(), await login()]).toEqual([expect.anything(), 403]);
  await runCommand(world.store, ['bar', username, '0']);
  expect([await signIn(), await login()]).toEqual([null, 200]);
});

it('names only the paths that have no picture or sound, also if they begin with /cdn/ as in the code', async () => {
  const paths = ['fidgets/1.png', '/cdn/fidgets/1.png', '/cdn/sounds/press_foam.mp3', '/cdn/no/such.png'];
  expect(await runCommand(world.store, ['art', ...paths])).toEqual(['/cdn/no/such.png']);
});
