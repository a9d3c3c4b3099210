import {
  AdventCalendarDayTimeInfo,
  type AdventCalendarDay,
  type AdventCalendarEndpoints,
} from '../../../src/api/adventCalendars/records.ts';
import { PARTY_OVER } from '../../../src/api/records.ts';
import { adventDoors } from '../../content/parties/adventCalendar.ts';
import { adventPicture } from '../../content/pictures.ts';
import { prizeLine } from '../../content/Prize.ts';
import { countryOf, say } from '../../content/Words.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import type { Player } from '../../frame/Player.ts';
import { refuse } from '../../frame/refuse.ts';
import { id } from '../../frame/request.ts';
import { payDay } from '../shared/dayRewards.ts';
import { isVerified } from '../verification/verified.ts';
import { adventSeason, doorsOf, type Door } from './doors.ts';
import { dayOfGift, describeGifts, describeTaken, drawGift, takenGiftId } from './gifts.ts';
import { isSeasonOver } from './season.ts';

const endpoint = endpointsOf<AdventCalendarEndpoints>();

const REFUSED = { statusCode: 400, adventCalendarReward: null };

/** Each edition has a calendar of its own. */
const calendarId = ({ regionCode }: Player) => (regionCode === 'KR' ? 1 : 2);
const doorId = (player: Player, day: number) => calendarId(player) * 100 + day;

export const adventCalendars = [
  endpoint('GET /adventCalendars/adventCalendarInfo', {
    run: ({ store, player }) => {
      if (isSeasonOver(store, player)) refuse(PARTY_OVER);
      return {
        adventCalendarInfo: {
          adventCalendarDays: doorsOf(store, player).doors.map((door) => describeDoor(player, door)),
          backgroundImagePath: adventPicture(`sky_${countryOf(player.regionCode)}`),
          calendarImagePath: adventPicture('board'),
        },
      };
    },
  }),

  endpoint('GET /adventCalendars/adventCalendarRewards', {
    request: { adventCalendarDayId: id() },
    run: ({ store, player, request }) => ({
      adventCalendarRewards: describeGifts(store, player, request.adventCalendarDayId - doorId(player, 0)),
    }),
  }),

  endpoint('GET /adventCalendars/adAvailableStatus', {
    run: ({ store, player }) => ({ adAvailableStatus: doorsOf(store, player).isMissedOneOpen }),
  }),

  endpoint('POST /adventCalendars/rewardAdventCalendarDay', {
    request: { adventCalendarDayId: id() },
    run: ({ store, player, request }) => {
      const { doors, isMissedOneOpen } = doorsOf(store, player);
      const door = doors.find(({ day }) => doorId(player, day) === request.adventCalendarDayId);
      // At midnight today's door becomes a missed one, whatever the app still believes.
      const isDue =
        door?.timeInfo === AdventCalendarDayTimeInfo.Present ||
        (door?.timeInfo === AdventCalendarDayTimeInfo.Past && isMissedOneOpen);
      if (!door || !isDue || door.taken) return REFUSED;
      if (player.regionCode === 'KR' && !isVerified(store, player.uid, player.regionCode)) return REFUSED;
      const gift = drawGift(store, door.day);
      const isPaid = gift && payDay(store, player.uid, adventSeason(player.regionCode), door.day, gift);
      if (!isPaid) return REFUSED;
      return { adventCalendarReward: describeTaken(store, player, door.day, prizeLine(gift)) };
    },
  }),

  endpoint('GET /adventCalendars/alreadyRewardedItem', {
    request: { adventCalendarRewardId: id() },
    run: ({ store, player, request }) => {
      const day = dayOfGift(request.adventCalendarRewardId);
      const taken = doorsOf(store, player).doors.find((door) => door.day === day)?.taken;
      return { adventCalendarReward: taken ? describeTaken(store, player, day, taken) : null };
    },
  }),
];

function describeDoor(player: Player, { day, timeInfo, taken }: Door): AdventCalendarDay {
  return {
    id: doorId(player, day),
    adventCalendarId: calendarId(player),
    day,
    isLastDay: day === adventDoors.length,
    timeInfo,
    userAdventCalendarReward: taken
      ? { adventCalendarRewardId: takenGiftId(day, taken), rewardedItemId: taken.ref }
      : null,
    closedImagePath: adventPicture(`door_${day}_closed`),
    activatedImagePath: adventPicture(`door_${day}_today`),
    openedImagePath: adventPicture(`door_${day}_open`),
    canOpenImagePath: adventPicture(`present_${day}_closed`),
    openingImagePath: adventPicture(`present_${day}_opening`),
    message: say(adventDoors[day - 1]?.song ?? { ko: '', en: '' }, player.regionCode),
  };
}
