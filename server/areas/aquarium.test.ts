import { afterEach, expect, it } from 'vitest';
import type { AquariumInfo } from '../../src/api/aquarium/records.ts';
import type { AquariumDrawResult } from '../../src/api/kuji/records.ts';
import { jewels, summonPrizes } from '../content/parties/aquariums.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
afterEach(() => world.close());

const SUMMON = 'POST /kuji/drawItem';

it('summons a friend of the turtle (a fidget) for one jewel of each kind, and only once for a repeated request', async () => {
  world = await openTestWorld();
  const mia = await world.addPlayer('mia');
  const count = (itemId: number) => world.store.ledger.amount(mia.uid, 'item', itemId);
  const friends = () => summonPrizes.reduce((sum, { itemId }) => sum + count(itemId), 0);
  const before = friends();
  expect((await world.call(SUMMON, {}, mia)).body.statusCode).toBe(400);

  const open = () => world.call('GET /aquarium/info', { type: 0 }, mia);
  const { aquariumInfo } = (await open()).body as unknown as { aquariumInfo: AquariumInfo };
  await open();
  // Two jewels of each kind are given on the first visit, and none on the second.
  expect(jewels.map(count)).toEqual([2, 2, 2]);

  const once = { 'idempotency-key': 'one summons' };
  const first = (await world.call(SUMMON, {}, mia, once)).body.drawItemResult as AquariumDrawResult;
  const again = (await world.call(SUMMON, {}, mia, once)).body.drawItemResult;
  expect(again).toEqual(first);
  expect([jewels.map(count), friends()]).toEqual([[1, 1, 1], before + 1]);
  const swims = aquariumInfo.aquariumCharacters.some(({ itemId }) =>
    first.imagePath.endsWith(`/${itemId}.png`),
  );
  expect(swims).toBe(true);

  // Without a jewel of each kind nothing is summoned, and no jewel is taken.
  world.store.ledger.settle(mia.uid, { take: { items: [{ itemId: jewels[1] }] }, reason: 'test' });
  expect((await world.call(SUMMON, {}, mia)).body.statusCode).toBe(400);
  expect(jewels.map(count)).toEqual([1, 0, 1]);
});

it('sends each picture of a comma-separated list with its full address', async () => {
  world = await openTestWorld();
  const mia = await world.addPlayer('mia');
  const { body } = await world.call('GET /aquarium/info', { type: 1 }, mia);
  const { backgroundImage, backgroundThumbnail } = body.aquariumInfo as AquariumInfo;
  const pictures = [backgroundImage, backgroundThumbnail].flatMap((list) => list.split(','));
  expect(pictures).toHaveLength(6);
  expect(pictures.filter((picture) => !picture.startsWith('http://'))).toEqual([]);
});
