import { afterEach, expect, it, vi } from 'vitest';
import type { KujiEvent, KujiInfo, MachinePrize, PairDrawResult } from '../../src/api/kuji/records.ts';
import type { BannerKey } from '../content/banners.ts';
import { checkWorld } from '../world/checkWorld.ts';
import { openTestWorld } from '../world/openTestWorld.ts';

const events = vi.hoisted(() => [] as BannerKey[]);
vi.mock('./openEvents.ts', () => ({ openEvents: events }));

let world: Awaited<ReturnType<typeof openTestWorld>>;
afterEach(() => world.close());

it('draws for the event that asks, takes its ticket, and only while the event is on', async () => {
  const [KEY, RIDE] = [6006, 6875];
  world = await openTestWorld();
  const mia = await world.addPlayer('mia');
  const tickets = () => [KEY, RIDE].map((itemId) => world.store.ledger.amount(mia.uid, 'item', itemId));
  const give = { items: [KEY, RIDE].map((itemId) => ({ itemId, amount: 30 })) };
  world.store.ledger.settle(mia.uid, { give, reason: 'test' });
  const before = tickets();
  const draw = async (event: KujiEvent) => (await world.call('POST /kuji/drawItemV2', { event }, mia)).body;

  events.push('fourthAnniversary');
  const { kujiList } = (await world.call('GET /kuji/getKujiList', { event: 'fourthAnniversary' }, mia)).body;
  expect((kujiList as KujiInfo[]).map(({ costItemId }) => costItemId)).toEqual([RIDE]);
  expect((await draw('thirdAnniversary')).statusCode).toBe(400);
  expect(tickets()).toEqual(before);

  events.push('thirdAnniversaryUS');
  for (let time = 0; time < 30; time += 1) {
    const { firstDrawImage, secondDrawImage, drawResult } = (await draw('thirdAnniversary'))
      .drawItemV2Result as PairDrawResult<MachinePrize>;
    expect(firstDrawImage === secondDrawImage).toBe(drawResult.name !== 'Dull Key');
  }
  expect(tickets()).toEqual([before[0]! - 30, before[1]]);
  expect(checkWorld(world.store).isClean).toBe(true);
});
