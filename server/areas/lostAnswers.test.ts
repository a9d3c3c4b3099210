import { afterAll, beforeAll, expect, it } from 'vitest';
import { AdventCalendarDayTimeInfo, type AdventCalendarInfo } from '../../src/api/adventCalendars/records.ts';
import type { RaffleInfo } from '../../src/api/secondAnniversary/records.ts';
import {
  builtEvents,
  CONTEST_ID,
  DULL_KEY,
  eventRoomRouletteId,
  inventoryById,
  jewels,
  kujis,
  MAGIC_KEY,
  maidenTrip,
  popPacks,
  rouletteIds,
  shopEmoticonPacks,
  waveCoinsOf,
} from '../content/index.ts';
import { forgetOldAnswers } from '../frame/answerCall.ts';
import type { Tester } from '../world/addTester.ts';
import { runCommand } from '../world/commands.ts';
import { leavePostcards } from '../world/leavePostcards.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';
import { adventCalendars } from './adventCalendars/index.ts';
import { aquarium } from './aquarium.ts';
import { collections } from './collections.ts';
import { firstAnniversary } from './firstAnniversary.ts';
import { makeFriends } from './friend/friendship.ts';
import { kuji } from './kuji.ts';
import { giveLotteryTickets } from './lottery/tickets.ts';
import { npc } from './npc/index.ts';
import { countQuest } from './npc/quests.ts';
import { sendOnTrip } from './npc/trips.ts';
import { secondAnniversary } from './secondAnniversary/index.ts';
import { chooseEvents } from './shared/openEvents.ts';
import { gifts, leaveGift } from './shop/gifts.ts';
import { goods } from './shop/goods.ts';
import { pops } from './shop/pops.ts';
import { leaveRedeem, redeems } from './shop/redeems.ts';
import { summerGatcha } from './summerGatcha.ts';
import { rewards } from './users/rewards.ts';
import { roulettes } from './users/roulettes.ts';
import { saveVerified } from './verification/verified.ts';

let world: TestWorld;
let mia: Tester;
let leo: Tester;
beforeAll(async () => {
  world = await openTestWorld();
  runCommand(world.store, '', ['clock', '2026-09-09T12:00']);
  chooseEvents(world.store, builtEvents);
  mia = await world.addPlayer('mia', 'KR');
  leo = await world.addPlayer('leo', 'KR');
  saveVerified(world.store, mia.uid, 'phone', '01012345678');
  const { normal, broken } = waveCoinsOf('KR');
  const tickets = [...kujis.map(({ ticket }) => ticket), ...jewels, MAGIC_KEY, DULL_KEY, normal, broken];
  const items = [...new Set(tickets)].map((itemId) => ({ itemId, amount: 100 }));
  world.store.ledger.settle(mia.uid, { give: { pop: 9999, cube: 999, items }, reason: 'test' });
  world.store.transact(() => {
    giveLotteryTickets(world.store, mia.uid, { amount: 2 });
    leavePostcards(world.store, mia.uid, 'KR');
    makeFriends(world.store, mia.uid, leo.uid);
    leaveRedeem(world.store, mia.uid, 'cube', 5);
    countQuest(world.store, mia.uid, 'DRAW', 5);
    sendOnTrip(world.store, mia.uid, { offer: maidenTrip.id, item: 1, endsAt: world.store.now() });
  });
});
afterAll(() => world.close());

const read = async <Reply>(route: string) => (await world.call(`GET ${route}`, {}, mia)).body as Reply;

/** Whatever pays or charges outside of games and rooms, in an order in which all of it can be had on one day. */
async function payments(): Promise<[route: string, request?: object][]> {
  const { adventCalendarInfo } = await read<{ adventCalendarInfo: AdventCalendarInfo }>(
    '/adventCalendars/adventCalendarInfo',
  );
  const door = adventCalendarInfo.adventCalendarDays.find(
    ({ timeInfo }) => timeInfo === AdventCalendarDayTimeInfo.Present,
  );
  const { raffleInfo } = await read<{ raffleInfo: RaffleInfo }>('/secondAnniversary/raffle');
  const { userRaffleInfo } = await read<{ userRaffleInfo: { id: number; raffleReply: object | null }[] }>(
    '/secondAnniversary/myRaffle',
  );
  const { modifiedInfoes } = await read<{ modifiedInfoes: { id: number }[] }>(
    '/secondAnniversary/attendanceInfo',
  );
  const { lotteryList } = await read<{ lotteryList: { id: number }[] }>('/kuji/getLotteryList');
  const { contestItems } = await read<{ contestItems: { id: number }[] }>('/contest/item');
  const { exchangeInfo } = await read<{ exchangeInfo: { exchangeItems: { id: number }[] } }>(
    '/secondAnniversary/exchange?exchangeId=3',
  );
  const postcard = {
    raffleId: raffleInfo.id,
    raffleItemId: raffleInfo.raffleItems[0]?.id,
    message: 'Come home!',
    raffleNumber: '3917-4286',
  };
  const present = (itemId: number) => ({
    itemGift: { id: leaveGift(world.store, leo.uid, mia.uid, 'inventory', itemId) },
  });
  const given = { targetItem: 'inventory', targetItemId: 4, cubePaid: inventoryById(4)?.price };
  return [
    ['/items/drawV2', { amount: 3 }],
    ['/collections/drawCollectionItems', { amount: 3, collectionId: 6 }],
    ['/shop/buyPopV2', { popId: popPacks('KR')[0]?.id }],
    ['/shop/buyAvatar', { avatarId: 9 }],
    ['/shop/buyInventory', { targetId: 5 }],
    ['/shop/buyEmoticonPack', { targetId: shopEmoticonPacks('KR')[0]?.id }],
    ['/shop/giveGift', { receiverUid: leo.uid, ...given }],
    ['/shop/receiveGift', present(2)],
    ['/shop/declineGift', present(3)],
    ['/shop/receiveReward', { userRedeemId: world.store.one<{ id: number }>('SELECT id FROM redeems')?.id }],
    ['/npc/tradeInItem', { tradeItemList: [{ itemId: 54, count: 1 }] }],
    ['/npc/receiveQuestReward', { questId: 1 }],
    ['/npc/receiveSecretCodeReward', { code: 'HELLOZUMPLE' }],
    ['/npc/receiveOfflineReward'],
    ['/npc/dispatchOfflineReward', { dispatchedItems: [{ itemId: 1, amount: 1 }], offlineDispatchId: 1 }],
    ['/npc/cancelOfflineReward'],
    ['/users/reward/attendance'],
    ['/users/reward/ad'],
    ['/users/reward/oneCubeAd'],
    ['/users/reward/dailyRandomRoulette', { rouletteId: rouletteIds.afterAttendance }],
    ['/users/reward/dailyEventRoulette', { rouletteId: eventRoomRouletteId('KR', 'fourthAnniversary') }],
    ['/adventCalendars/rewardAdventCalendarDay', { adventCalendarDayId: door?.id }],
    ['/firstAnniversary/attendanceUS'],
    ['/firstAnniversary/secondTicketRoulette'],
    ['/secondAnniversary/receiveAttendanceReward', { attendanceId: modifiedInfoes[0]?.id }],
    ['/secondAnniversary/exchangeItem', { exchangeItemId: 9 }],
    ['/secondAnniversary/exchangeItem', { exchangeItemId: exchangeInfo.exchangeItems[0]?.id }],
    ['/secondAnniversary/raffle', postcard],
    [
      '/secondAnniversary/receiveRaffleReward',
      { userRaffleId: userRaffleInfo.find(({ raffleReply }) => raffleReply)?.id },
    ],
    ['/kuji/drawKujiItem', { kujiId: 30 }],
    ['/kuji/drawItemV2', { event: 'thirdAnniversary' }],
    ['/kuji/drawItemV2', { event: 'fourthAnniversary' }],
    ['/kuji/drawItem'],
    ['/kuji/summerGatcha', { gatchaType: 1, isOptional: false }],
    ['/kuji/summerGatchaExchange'],
    ['/kuji/drawLottery', { lotteryId: lotteryList[0]?.id }],
    // The last vote of the day wins lottery tickets.
    ...contestItems
      .slice(0, 2)
      .map(({ id }): [string, object] => ['/contest/vote', { contestId: CONTEST_ID, contestItemId: id }]),
  ];
}

it('pays and charges once though the answer was lost and the phone slept for almost a week', async () => {
  const asked = await payments();
  const deals = () =>
    world.store.one<{ count: number }>('SELECT count(*) AS count FROM deals WHERE uid = ?', mia.uid)?.count;
  const ask = ([route, request]: (typeof asked)[number], at: number) =>
    world.call(`${route.includes('/dispatch') ? 'PUT' : 'POST'} ${route}`, { ...request }, mia, {
      'idempotency-key': `${at}`,
    });

  const lost: Awaited<ReturnType<typeof ask>>[] = [];
  for (const [at, payment] of asked.entries()) lost.push(await ask(payment, at));
  const refused = asked.filter(
    (_, at) => !/^20[01]$/.test(String(lost[at]?.body.statusCode ?? lost[at]?.status)),
  );
  expect(refused).toEqual([]);

  const before = deals();
  runCommand(world.store, '', ['clock', '2026-09-16T11:00']);
  forgetOldAnswers(world.store);
  for (const [at, payment] of asked.entries()) expect(await ask(payment, at)).toEqual(lost[at]);
  expect(deals()).toBe(before);

  const paying = [adventCalendars, aquarium, firstAnniversary, kuji, secondAnniversary, summerGatcha]
    .concat([rewards, roulettes, collections, goods, pops, gifts, redeems, npc])
    .flat()
    .flatMap(({ countsOnce, path }) => (countsOnce ? path : []));
  expect(paying.filter((path) => !asked.some(([route]) => route === path))).toEqual([]);
});
