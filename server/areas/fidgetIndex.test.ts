import { afterAll, beforeAll, expect, it } from 'vitest';
import type { FidgetIndexInfo } from '../../src/api/fidgetIndex/records.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
beforeAll(async () => {
  world = await openTestWorld();
});
afterAll(() => world.close());

it('shows the same fidgets in each fidget book as in the list of books', async () => {
  const mia = await world.addPlayer('mia');
  const read = async (fidgetIndexId: number) =>
    (await world.call('GET /fidgetIndex/fidgetIndexItems', { fidgetIndexId }, mia)).body;
  const { fidgetIndexList } = (await world.call('GET /fidgetIndex/fidgetIndexListV2', {}, mia)).body;
  for (const { id, fidgetIndexItems } of fidgetIndexList as FidgetIndexInfo[]) {
    const entries = (await read(id)).fidgetIndexItems as { itemId: number }[];
    expect(entries.length).toBeGreaterThan(0);
    expect(entries.map(({ itemId }) => ({ itemId }))).toEqual(fidgetIndexItems);
  }
  expect((await read(999)).statusCode).toBe(404);
});
