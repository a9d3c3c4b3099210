import { afterEach, expect, it } from 'vitest';
import type { KujiPrize } from '../../../src/api/kuji/records.ts';
import type { Kuji } from '../../content/parties/kujis/index.ts';
import { DAY } from '../../store/Clock.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { soldOutRarePrizes, drawLot } from './kujiLots.ts';
import { chooseEvents } from './currentEvents.ts';

let world: TestWorld;
afterEach(() => world.close());

it('gives out a rare prize once for all players of an edition, until the board is refilled', async () => {
  world = await openTestWorld();
  const players = [await world.addPlayer('mia'), await world.addPlayer('leo')] as const;
  const prizes = [
    { itemId: 303, weight: 1 },
    { pop: 100, weight: 3 },
  ];
  const board: Kuji = { id: 1, name: '', event: 'newSemester', ticket: 6401, prizes };
  let rareWins = 0;
  for (let time = 0; time < 40; time += 1) {
    const isRareGone = soldOutRarePrizes(world.store, board, 'US').length > 0;
    const prize = drawLot(world.store, players[time % 2 ? 0 : 1], board);
    if (isRareGone) expect(prize).toEqual(prizes[1]);
    rareWins += Number(prize === prizes[0]);
  }
  // A full board has four lots, one with the rare prize: 40 draws bring about ten.
  expect(rareWins).toBeGreaterThanOrEqual(9);
  expect(rareWins).toBeLessThanOrEqual(11);
});

it('takes one photocard of the board’s kind for each draw, and lets computer players draw on later days', async () => {
  world = await openTestWorld();
  chooseEvents(world.store, ['newSemester2025']);
  const mia = await world.addPlayer('mia');
  const cards = () => [6401, 6402].map((itemId) => world.store.ledger.amount(mia.uid, 'item', itemId));
  const list = async () => (await world.call('GET /kuji/getKujiList', { event: 'newSemester' }, mia)).body;
  // Only the first list gives the player a photocard of each kind.
  await list();
  await list();
  expect(cards()).toEqual([1, 1]);

  const draw = async () => (await world.call('POST /kuji/drawKujiItem', { kujiId: 52 }, mia)).body;
  // A player's draw now brings the last prize of the board.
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
