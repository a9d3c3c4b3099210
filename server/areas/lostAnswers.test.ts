import { afterAll, beforeAll, expect, it } from 'vitest';
import { AdventCalendarDayTimeInfo, type AdventCalendarInfo } from '../../src/api/adventCalendars/records.ts';
import type { RaffleInfo } from '../../src/api/secondAnniversary/records.ts';
import {
  builtEvents,
  CONTEST_ID,
  DULL_KEY,
  eventRoomRouletteId,
  jewels,
  kujis,
  MAGIC_KEY,
  rouletteIds,
  waveCoinsOf,
} from '../content/index.ts';
import { forgetOldAnswers } from '../frame/answerCall.ts';
import type { Tester } from '../world/addTester.ts';
import { runCommand } from '../world/commands.ts';
import { leavePostcards } from '../world/leavePostcards.ts';
import { openTestWorld, type TestWorld } from '../world/openTestWorld.ts';
import { adventCalendars } from './adventCalendars/index.ts';
import { aquarium } from './aquarium.ts';
import { firstAnniversary } from './firstAnniversary.ts';
import { kuji } from './kuji.ts';
import { giveLotteryTickets } from './lottery/tickets.ts';
import { secondAnniversary } from './secondAnniversary/index.ts';
import { chooseEvents } from './shared/openEvents.ts';
import { summerGatcha } from './summerGatcha.ts';
import { rewards } from './users/rewards.ts';
import { roulettes } from './users/roulettes.ts';
import { saveVerified } from './verification/verified.ts';

let world: TestWorld;
let mia: Tester;
beforeAll(async () => {
  world = await openTestWorld();
  runCommand(world.store, '', ['clock', '2026-09-09T12:00']);
  chooseEvents(world.store, builtEvents);
  mia = await world.addPlayer('mia', 'KR');
  saveVerified(world.store, mia.uid, 'phone', '01012345678');
  const { normal, broken } = waveCoinsOf('KR');
  const tickets = [...kujis.map(({ ticket }) => ticket), ...jewels, MAGIC_KEY, DULL_KEY, normal, broken];
  const items = [...new Set(tickets)].map((itemId) => ({ itemId, amount: 100 }));
  world.store.ledger.settle(mia.uid, { give: { items }, reason: 'test' });
  world.store.transact(() => {
    giveLotteryTickets(world.store, mia.uid, { amount: 2 });
    leavePostcards(world.store, mia.uid, 'KR');
  });
});
afterAll(() => world.close());

const read = async <Reply>(route: string) => (await world.call(`GET ${route}`, {}, mia)).body as Reply;

/** Whatever pays or charges at parties and on the home tab, in an order in which all of it can be had on one day. */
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
  return [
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
    world.call(`POST ${route}`, { ...request }, mia, { 'idempotency-key': `${at}` });

  const lost: Awaited<ReturnType<typeof ask>>[] = [];
  for (const [at, payment] of asked.entries()) lost.push(await ask(payment, at));
  const refused = asked.filter((_, at) => !/^20[01]$/.test(String(lost[at]?.body.statusCode)));
  expect(refused).toEqual([]);

  const before = deals();
  runCommand(world.store, '', ['clock', '2026-09-16T11:00']);
  forgetOldAnswers(world.store);
  for (const [at, payment] of asked.entries()) expect(await ask(payment, at)).toEqual(lost[at]);
  expect(deals()).toBe(before);

  const paying = [adventCalendars, aquarium, firstAnniversary, kuji, secondAnniversary, summerGatcha]
    .concat([rewards, roulettes])
    .flat()
    .flatMap(({ method, path }) => (method === 'POST' ? path : []));
  expect(paying.filter((path) => !asked.some(([route]) => route === path))).toEqual([]);
});
