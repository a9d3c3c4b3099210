import { afterAll, beforeAll, expect, it } from 'vitest';
import type { FidgetIndexInfo } from '../../src/api/fidgetIndex/records.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
beforeAll(async () => {
  world = await openTestWorld();
});
afterAll(() => world.close());

it('opens the books that are out, and keeps the others shut', async () => {
  const mia = await world.addPlayer('mia');
  const { fidgetIndexList } = (await world.call('GET /fidgetIndex/fidgetIndexListV2', {}, mia)).body;
  const books = fidgetIndexList as FidgetIndexInfo[];
  expect(new Set(books.map(({ status }) => status))).toEqual(new Set([0, 1, 2]));
  for (const { id, status, fidgetIndexItems } of books) {
    const { body } = await world.call('GET /fidgetIndex/fidgetIndexItems', { fidgetIndexId: id }, mia);
    if (status === 2) {
      const entries = body.fidgetIndexItems as { itemId: number; item: { id: number } }[];
      expect(entries.length).toBeGreaterThan(0);
      expect(entries.map(({ itemId }) => ({ itemId }))).toEqual(fidgetIndexItems);
    } else {
      expect(body.statusCode).toBe(404);
      expect(fidgetIndexItems).toEqual([]);
    }
  }
});
