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
