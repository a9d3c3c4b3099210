import { afterEach, expect, it } from 'vitest';
import type { KujiInfo, SummerGatchaPrize } from '../../src/api/kuji/records.ts';
import { waveCoinsOf } from '../content/fidgets/summerMachines.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';

let world: TestWorld;
afterEach(() => world.close());

const TURN = 'POST /kuji/summerGatcha';
const prizeIn = (body: object) => (body as { drawKujiItem?: SummerGatchaPrize }).drawKujiItem;

it.each(['KR', 'US'])(
  'a capsule machine takes a coin only when it gives a prize, and no second one for a repeated request: %s',
  async (region) => {
    world = await openTestWorld();
    const mia = await world.addPlayer('mia', region);
    const { normal, golden, broken } = waveCoinsOf(region);
    const count = (itemId: number) => world.store.ledger.amount(mia.uid, 'item', itemId);

    const list = async () => (await world.call('GET /kuji/getKujiList', { event: 'summerGatcha' }, mia)).body;
    const { kujiList } = (await list()) as unknown as { kujiList: KujiInfo[] };
    // Three capsule machines, and the one that takes broken coins.
    expect(kujiList.map(({ id }) => id)).toEqual(region === 'KR' ? [37, 39, 41, 43] : [44, 46, 48, 50]);
    // Only the first visit gives coins.
    await list();
    expect(count(normal)).toBe(3);

    const once = { 'idempotency-key': 'one turn' };
    const first = prizeIn((await world.call(TURN, { gatchaType: 1, isOptional: false }, mia, once)).body);
    const again = prizeIn((await world.call(TURN, { gatchaType: 1, isOptional: false }, mia, once)).body);
    expect(first?.id).toBeGreaterThan(0);
    expect(again).toEqual(first);
    expect(count(normal)).toBe(2);

    const leo = await world.addPlayer('leo', region);
    // Leo has no coin yet; the machines have the numbers 1 to 3.
    for (const [player, request] of [
      [leo, { gatchaType: 1, isOptional: false }],
      [mia, { gatchaType: 4, isOptional: false }],
      [mia, { gatchaType: 0, isOptional: false }],
    ] as const)
      expect((await world.call(TURN, request, player)).body.statusCode).toBe(400);
    expect(count(normal)).toBe(2);

    // Ten broken coins are exchanged for a normal or a golden one. The first prize may have been a broken coin.
    const missing = 10 - count(broken);
    const give = (amount: number) =>
      world.store.ledger.settle(mia.uid, { give: { items: [{ itemId: broken, amount }] }, reason: 'test' });
    give(missing - 1);
    const exchange = () => world.call('POST /kuji/summerGatchaExchange', {}, mia);
    expect(prizeIn((await exchange()).body)).toBeUndefined();
    expect(count(broken)).toBe(9);
    give(1);
    const before = count(normal) + count(golden);
    expect([normal, golden]).toContain(prizeIn((await exchange()).body)?.itemId);
    expect([count(broken), count(normal) + count(golden)]).toEqual([0, before + 1]);
  },
);
