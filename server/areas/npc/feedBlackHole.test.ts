import { afterEach, beforeEach, expect, it } from 'vitest';
import { fidgets } from '../../content/index.ts';
import { runCommand } from '../../world/commands.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { questsOf } from './quests.ts';

let world: TestWorld;
beforeEach(async () => {
  world = await openTestWorld();
});
afterEach(() => world.close());

const feed = (player: { token: string }, tradeItemList: object[], key = '') =>
  world.call('POST /npc/tradeInItem', { tradeItemList }, player, key ? { 'idempotency-key': key } : {});

it('takes the fidgets and gives the prizes once, and answers a repeated request the same way', async () => {
  const mia = await world.addPlayer('mia');
  const { ledger } = world.store;
  await runCommand(world.store, ['black-hole', 'pop', '300', 'item', '17', 'pop', '50']);
  const before = { pop: ledger.amount(mia.uid, 'pop'), prize: ledger.amount(mia.uid, 'item', 17) };
  const fed = [
    { itemId: 1, count: 2, rarityInfoId: 5 },
    { itemId: 54, count: 1, rarityInfoId: 5 },
  ];
  const first = await feed(mia, fed, 'a');
  expect(first.body).toEqual([
    expect.objectContaining({ type: 'pop', amount: 350 }),
    expect.objectContaining({ type: 'item', itemId: 17 }),
  ]);
  expect((await feed(mia, fed, 'a')).body).toEqual(first.body);
  expect([1, 54, 17].map((id) => ledger.amount(mia.uid, 'item', id))).toEqual([0, 1, before.prize + 1]);
  expect(ledger.amount(mia.uid, 'pop')).toBe(before.pop + 350);
  const quest = questsOf(world.store, { ...mia, regionCode: 'US', sessionId: 0 }).find(
    (one) => one.quest.type === 'EXCHANGE',
  );
  expect(quest?.currentProgress).toBe(3);
});

it('sets the prizes by a command, which refuses a prize without a number', () => {
  const set = (...words: string[]) => runCommand(world.store, ['black-hole', ...words]);
  set('pop', '300');
  expect(() => set('pop', '500', 'cube')).toThrow('A number is missing.');
  expect(world.store.setting('black-hole')).toBe('[{"pop":300}]');
  expect(set('luck')).toEqual({ prizes: 'chance' });
});

it('takes no fidgets with a request that it refuses', async () => {
  const mia = await world.addPlayer('mia');
  const limited = fidgets.find(({ rarity }) => rarity === 'LIMITED')?.id ?? 0;
  const items = [{ itemId: limited }, { itemId: 6876, amount: 25 }, { itemId: 6569 }];
  world.store.ledger.settle(mia.uid, { give: { items }, reason: 'test' });
  const before = world.store.ledger.all(mia.uid, 'item');
  for (const wrong of [
    [{ itemId: limited, count: 1 }],
    // A coin: the black hole takes no tickets or coins except expired ride tickets (6876), and these only in tens.
    [{ itemId: 6569, count: 1 }],
    [{ itemId: 6876, count: 9 }],
    // More than the player has.
    [{ itemId: 6876, count: 30 }],
    [
      { itemId: 1, count: 1 },
      { itemId: 1, count: 99 },
    ],
    [],
  ])
    expect((await feed(mia, wrong)).body).toEqual({ statusCode: 400 });
  expect(world.store.ledger.all(mia.uid, 'item')).toEqual(before);
  await runCommand(world.store, ['black-hole', 'nothing']);
  // -100: the player won nothing.
  expect((await feed(mia, [{ itemId: 6876, count: 20 }])).body).toEqual([
    expect.objectContaining({ itemId: -100 }),
  ]);
  expect(world.store.ledger.amount(mia.uid, 'item', 6876)).toBe(5);
});
