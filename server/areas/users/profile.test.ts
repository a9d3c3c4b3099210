import { afterAll, beforeAll, expect, it } from 'vitest';
import { openTestWorld } from '../../world/openTestWorld.ts';

let world: Awaited<ReturnType<typeof openTestWorld>>;
beforeAll(async () => {
  world = await openTestWorld();
});
afterAll(() => world.close());

it.each([
  ['미아', 200],
  ['👩‍🚀', 200],
  [' \u200b\u2060 ', 400],
  ['\u3164\u2800\ufe0f', 400],
  ['x'.repeat(16), 400],
])('answers the name %j with %i', async (displayName, expected) => {
  const mia = await world.addPlayer('mia');
  const { body } = await world.call('POST /users/updateUserProfile', { displayName }, mia);
  expect(body.statusCode).toBe(expected);
});
