import { countTry } from '../frame/countTry.ts';
import { DAY, koreanDay } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';

/** How often a day the same thing pays. */
export const PAID_TIMES = {
  withOne: 2,
  inAll: 10,
  races: 2,
  racesWithNeighbours: 4,
  quizzesWon: 2,
  quizzesCheered: 4,
};

/**
 * Whether something that pays because another player takes part still does, and counts it. Otherwise two accounts of
 * one person could make of each other as much as they like.
 */
export function paysForCompany(store: Store, what: string, uid: number, partner: number): boolean {
  const today = `${what}:${koreanDay(store.now())}:${uid}`;
  // More with the same one takes nothing away from trades with others.
  if (countTry(store, `${today}:${partner}`, DAY) > PAID_TIMES.withOne) return false;
  return countTry(store, today, DAY) <= PAID_TIMES.inAll;
}

/** Whether a play in company still pays today, and counts it: one may win against a second phone of one's own. */
export const paysForPlay = (
  store: Store,
  what: 'races' | 'racesWithNeighbours' | 'quizzesWon' | 'quizzesCheered',
  uid: number,
): boolean => countTry(store, `${what}:${koreanDay(store.now())}:${uid}`, DAY) <= PAID_TIMES[what];
