import type { BannerKey } from './banners.ts';
import type { Reward } from './Prize.ts';

/** A party's calendar: one reward a day, in their order. */
export interface PartyDays {
  event: Extract<BannerKey, 'thirdAnniversaryUS' | 'fourthAnniversary'>;
  /** Names its days: the first is the one after it. */
  idsFrom: number;
  /** Month and day of its season's first day. */
  begins: string;
  days: readonly Reward[];
}

const [KEY, DULL_KEY] = [6006, 6007];
const [TICKET, EXPIRED_TICKET] = [6875, 6876];

/** Where several parties are on, the first of them has the calendar. */
export const partyDays: readonly PartyDays[] = [
  {
    event: 'fourthAnniversary',
    idsFrom: 400,
    begins: '08-29',
    days: [
      { itemId: TICKET },
      { pop: 200 },
      { itemId: EXPIRED_TICKET, amount: 3 },
      { cube: 2 },
      { itemId: TICKET, amount: 2 },
      { pop: 300 },
      { itemId: EXPIRED_TICKET, amount: 3 },
      { itemId: TICKET },
      { cube: 3 },
      { itemId: EXPIRED_TICKET, amount: 4 },
      { itemId: TICKET, amount: 2 },
      { pop: 500 },
      { itemId: TICKET, amount: 3 },
      { itemId: 268 },
    ],
  },
  {
    event: 'thirdAnniversaryUS',
    idsFrom: 300,
    begins: '11-15',
    days: [
      { itemId: KEY },
      { pop: 200 },
      { itemId: DULL_KEY, amount: 3 },
      { cube: 2 },
      { itemId: KEY, amount: 2 },
      { pop: 300 },
      { itemId: DULL_KEY, amount: 3 },
      { itemId: KEY },
      { cube: 3 },
      { itemId: DULL_KEY, amount: 4 },
      { itemId: KEY, amount: 2 },
      { pop: 500 },
      { itemId: KEY, amount: 3 },
      { itemId: 269 },
    ],
  },
];
