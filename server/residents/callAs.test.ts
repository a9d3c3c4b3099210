import { expect, it } from 'vitest';
import { residents } from '../content/index.ts';
import { openTestWorld } from '../world/openTestWorld.ts';
import { callsOf } from './callAs.ts';

it('keeps a resident signed in for trades when the same resident joins a race', async () => {
  const world = await openTestWorld();
  const uid = residents[0]?.uid ?? 0;
  const [forTrades, forRaces] = [callsOf(world.store), callsOf(world.store)];
  const isSignedIn = (callOf: typeof forTrades) =>
    callOf(uid)('GET /users/home', {}).then(
      () => true,
      () => false,
    );
  expect([await isSignedIn(forTrades), await isSignedIn(forRaces), await isSignedIn(forTrades)]).toEqual([
    true,
    true,
    true,
  ]);
  await world.close();
});
