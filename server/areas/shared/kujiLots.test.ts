import { afterEach, expect, it } from 'vitest';
import type { KujiPrize } from '../../../src/api/kuji/records.ts';
import type { Kuji } from '../../content/parties/kujis/index.ts';
import { DAY } from '../../store/Clock.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { soldOut, takeTicket } from './kujiLots.ts';
import { chooseEvents } from './openEvents.ts';

let world: TestWorld;
afterEach(() => world.close());

it('holds each find once for a whole edition, and again when the board is filled anew', async () => {
  world = await openTestWorld();
  const players = [await world.addPlayer('mia'), await world.addPlayer('leo')] as const;
  const prizes = [
    { itemId: 303, weight: 1 },
    { pop: 100, weight: 3 },
  ];
  const board: Kuji = { id: 1, name: '', event: 'newSemester', ticket: 6401, prizes };
  let found = 0;
  for (let time = 0; time < 40; time += 1) {
    const isGone = soldOut(world.store, board, 'US').length > 0;
    const prize = takeTicket(world.store, players[time % 2 ? 0 : 1], board);
    if (isGone) expect(prize).toEqual(prizes[1]);
    found += Number(prize === prizes[0]);
  }
  expect(found).toBeGreaterThanOrEqual(9);
  expect(found).toBeLessThanOrEqual(11);
});

it('takes a photocard for each prize, never the other kind, and lets neighbours draw meanwhile', async () => {
  world = await openTestWorld();
  chooseEvents(world.store, ['newSemester2025']);
  const mia = await world.addPlayer('mia');
  const cards = () => [6401, 6402].map((itemId) => world.store.ledger.amount(mia.uid, 'item', itemId));
  const list = async () => (await world.call('GET /kuji/getKujiList', { event: 'newSemester' }, mia)).body;
  await list();
  await list();
  expect(cards()).toEqual([1, 1]);

  const draw = async () => (await world.call('POST /kuji/drawKujiItem', { kujiId: 52 }, mia)).body;
  world.store.setSetting('luck', '0.999');
  const { statusCode, drawKujiItem, isBadge } = await draw();
  expect({ statusCode, isBadge }).toEqual({ statusCode: 201, isBadge: false });
  expect((drawKujiItem as KujiPrize).name).toBe('100 POP');
  expect((await draw()).statusCode).toBe(400);
  expect(cards()).toEqual([1, 0]);

  const wins = () => world.store.all('SELECT 1 FROM kuji_wins WHERE region = ?', 'US').length;
  const before = wins();
  for (let day = 1; day < 12; day += 1) {
    world.store.setSetting('clock', String(day * DAY));
    await list();
  }
  expect(wins()).toBeGreaterThan(before);
});
