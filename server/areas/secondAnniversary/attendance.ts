import { PARTY_OVER } from '../../../src/api/records.ts';
import type { SecondAnniversaryEndpoints } from '../../../src/api/secondAnniversary/records.ts';
import { describeGoods } from '../../content/describeGoods.ts';
import { partyDays, type PartyDays } from '../../content/parties/partyDays.ts';
import { partyDayPicture } from '../../content/pictures.ts';
import { prizeKindAndAmount, type Reward } from '../../content/Prize.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import type { Player } from '../../frame/Player.ts';
import { refuse } from '../../frame/refuse.ts';
import { id } from '../../frame/request.ts';
import type { Store } from '../../store/Store.ts';
import { calendarProgress, giveCalendarReward } from '../shared/dayRewards.ts';
import { currentEvents } from '../shared/currentEvents.ts';
import { isVerified } from '../verification/verified.ts';

const endpoint = endpointsOf<SecondAnniversaryEndpoints>();
const REFUSED = 400;

export const attendance = [
  endpoint('GET /secondAnniversary/attendanceInfo', {
    run: ({ store, player }) => {
      const party = partyOf(store, player);
      const turn = party && calendarProgress(store, player, calendarOf(party));
      return {
        modifiedInfoes: (party?.days ?? []).map((reward, at) => ({
          id: (party?.idOffset ?? 0) + at + 1,
          day: at + 1,
          ...(turn?.taken.includes(at + 1) && { userAttendance: { id: at + 1 } }),
          attendanceReward: describe(store, player, reward, (party?.idOffset ?? 0) + at + 1),
        })),
        canReceive: !!turn?.isDue,
        phoneNumVerify: isVerified(store, player.uid, player.regionCode),
      };
    },
  }),

  /** Gives the reward of the first day that is not taken yet, and refuses any other. */
  endpoint.idempotent('POST /secondAnniversary/receiveAttendanceReward', {
    request: { attendanceId: id() },
    run: ({ store, player, request }) => {
      const party = partyOf(store, player) ?? refuse(PARTY_OVER);
      const { next, isDue } = calendarProgress(store, player, calendarOf(party));
      if (!isDue || request.attendanceId !== party.idOffset + next) refuse(REFUSED);
      if (!isVerified(store, player.uid, player.regionCode)) refuse(REFUSED);
      if (!giveCalendarReward(store, player, calendarOf(party), next)) refuse(REFUSED);
      return {};
    },
  }),
];

const partyOf = (store: Store, player: Player): PartyDays | undefined => {
  const open = currentEvents(store, player);
  return partyDays.find(({ event }) => open.includes(event));
};

const calendarOf = ({ event, days }: PartyDays) => ({ name: `attendance ${event}`, parties: [event], days });

function describe(store: Store, { regionCode }: Player, reward: Reward, dayId: number) {
  const { kind, ref, amount } = prizeKindAndAmount(reward);
  const { title, imagePath } = describeGoods(prizeKindAndAmount(reward), regionCode, store.now());
  return {
    item: kind === 'pop' ? ('coin' as const) : kind,
    itemId: kind === 'item' ? ref : null,
    amount,
    name: title,
    imagePath,
    availableImagePath: partyDayPicture(dayId, 'open', regionCode),
    notAvailableImagePath: partyDayPicture(dayId, 'waiting', regionCode),
    receivedImagePath: partyDayPicture(dayId, 'taken', regionCode),
  };
}
