import { expect, it } from 'vitest';
import { openTestWorld } from './openTestWorld.ts';
import { serveWorldCommands } from './serveWorldCommands.ts';

it('refuses commands from other web sites', async () => {
  const world = await openTestWorld();
  // '' is the data directory: the command below, which adds a player, does not need one.
  serveWorldCommands(world.server, world.store, '');
  const send = async (headers: Record<string, string>) => {
    const payload = '["player","mia"]';
    return (await world.server.inject({ method: 'POST', url: '/test/world', headers, payload })).statusCode;
  };
  const host = 'localhost:4600';
  expect(await send({ host })).toBe(200);
  expect(await send({ host, origin: 'http://localhost:8081' })).toBe(200);
  expect(await send({ host, origin: 'https://elsewhere.example', 'content-type': 'text/plain' })).toBe(404);
  expect(await send({ host, origin: 'null' })).toBe(404);
  expect(await send({ host: 'elsewhere.example', origin: 'http://elsewhere.example' })).toBe(404);
  await world.close();
});
