import { expect, it } from 'vitest';
import { openTestWorld } from '../world/openTestWorld.ts';
import { serveOutbox } from './serveOutbox.ts';

it('shows verification codes only to browsers on this machine', async () => {
  const world = await openTestWorld();
  serveOutbox(world.server, world.store);
  await world.call('POST /verification/emailVerificationCode', { email: 'mia@zumple.example' });
  const open = (remoteAddress: string, headers: Record<string, string>) =>
    world.server.inject({ url: '/outbox', remoteAddress, headers });

  const own = await open('127.0.0.1', { host: 'localhost:4600' });
  expect(own.body).toMatch(/mia@zumple\.example.*<strong>\d{6}</s);
  const strangers = [
    // Another machine in the network.
    await open('192.168.0.9', { host: 'localhost:4600' }),
    // Another machine, through a proxy on this one.
    await open('127.0.0.1', { host: 'localhost:4600', 'x-forwarded-for': '203.0.113.5' }),
    // A page of another site, whose host name was made to lead to this machine.
    await open('127.0.0.1', { host: 'rebound.example' }),
  ];
  expect(strangers.map(({ statusCode }) => statusCode)).toEqual([404, 404, 404]);
  await world.close();
});
