import { countTry } from '../frame/countTry.ts';
import { DAY, koreanDay } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';

/** How often a day the same thing pays. */
export const PAID_TIMES = { withOne: 2, inAll: 10, races: 2 };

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

/** Whoever comes in first is paid for it, also against a second phone of their own. */
export const paysForRace = (store: Store, uid: number): boolean =>
  countTry(store, `race:${koreanDay(store.now())}:${uid}`, DAY) <= PAID_TIMES.races;
