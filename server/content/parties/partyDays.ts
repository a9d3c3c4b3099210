import type { BannerKey } from '../home/calendar.ts';
import type { DayCalendar } from './DayCalendar.ts';
import { DULL_KEY, MAGIC_KEY } from './magicKeys.ts';
import type { Reward } from '../Prize.ts';
import { expiredRideTicket, rideTicket } from '../fidgets/tickets.ts';

/** A party's calendar: one reward for each day. */
export interface PartyDays {
  event: Extract<BannerKey, 'thirdAnniversaryUS' | 'fourthAnniversary'>;
  /** The first day's id is one more than this, the second day's id two more. */
  idOffset: number;
  days: readonly Reward[];
}

/** If several parties are on, the first of them in this list has the calendar. */
export const partyDays: readonly PartyDays[] = [
  {
    event: 'fourthAnniversary',
    idOffset: 400,
    days: [
      { itemId: rideTicket },
      { pop: 200 },
      { itemId: expiredRideTicket, amount: 3 },
      { cube: 2 },
      { itemId: rideTicket, amount: 2 },
      { pop: 300 },
      { itemId: expiredRideTicket, amount: 3 },
      { itemId: rideTicket },
      { cube: 3 },
      { itemId: expiredRideTicket, amount: 4 },
      { itemId: rideTicket, amount: 2 },
      { pop: 500 },
      { itemId: rideTicket, amount: 3 },
      { itemId: 268 },
    ],
  },
  {
    event: 'thirdAnniversaryUS',
    idOffset: 300,
    days: [
      { itemId: MAGIC_KEY },
      { pop: 200 },
      { itemId: DULL_KEY, amount: 3 },
      { cube: 2 },
      { itemId: MAGIC_KEY, amount: 2 },
      { pop: 300 },
      { itemId: DULL_KEY, amount: 3 },
      { itemId: MAGIC_KEY },
      { cube: 3 },
      { itemId: DULL_KEY, amount: 4 },
      { itemId: MAGIC_KEY, amount: 2 },
      { pop: 500 },
      { itemId: MAGIC_KEY, amount: 3 },
      { itemId: 269 },
    ],
  },
];

/** The seven days of the first birthday. */
export const birthdayCalendar: DayCalendar = {
  name: 'anniversary',
  parties: ['firstAnniversary', 'googlePlay'],
  days: [
    { pop: 300 },
    { cube: 2 },
    { itemId: 166 },
    { pop: 700 },
    { cube: 5 },
    { itemId: 173 },
    // A shelf, or cubes for players who have it already.
    { inventoryId: 2, instead: { cube: 20 } },
  ],
};
