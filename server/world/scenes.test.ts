import { afterAll, beforeAll, expect, it } from 'vitest';
import type { Tester } from './addTester.ts';
import { runCommand } from './commands.ts';
import { openTestWorld, type TestWorld } from './openTestWorld.ts';
import { scenes } from './scenes.ts';

let world: TestWorld;
beforeAll(async () => {
  world = await openTestWorld();
});
afterAll(() => world.close());

it.each(Object.keys(scenes))(
  'the back end lets in the players of the scene %s, unless they are barred',
  async (name) => {
    const players = (await runCommand(world.store, ['scene', name, 'KR'], world.dataDir)) as Tester[];
    expect(players[0]).toMatchObject({ regionCode: 'KR' });
    for (const player of players) {
      const info = await world.call('GET /users/getInfo', {}, player);
      expect(info.body).toMatchObject({ user: { uid: player.uid, regionCode: player.regionCode } });
      const login = await world.call('POST /users/onLogin', {}, player);
      expect(login.status).toBe(name === 'barred' ? 403 : 200);
      const query = { friendLastRequestId: 0, friendLimit: 10, inviteLastId: 0, inviteLimit: 2 };
      if (name !== 'barred')
        expect((await world.call('GET /users/notifications', query, player)).status).toBe(200);
    }
  },
  30_000,
);

it('the player of the scene collector has 5000 different fidgets', async () => {
  const [collector] = (await runCommand(world.store, ['scene', 'collector'], world.dataDir)) as [Tester];
  const shelf = (await world.call('GET /items/userItemCountsV3', {}, collector)).body.userItemCounts as {
    count: number;
    item: object;
  }[];
  expect(shelf.filter(({ count, item }) => count > 0 && item)).toHaveLength(5000);
});

it('the scene semester opens no second banner of its party in September, when one is there', async () => {
  for (const words of ['events season', 'clock 2027-09-10T12:00', 'scene semester US'])
    await runCommand(world.store, words.split(' '), world.dataDir);
  const { US: events } = runCommand(world.store, ['events']) as { US: string[] };
  expect(events.filter((event) => event.startsWith('newSemester'))).toEqual(['newSemester2025US']);
});
