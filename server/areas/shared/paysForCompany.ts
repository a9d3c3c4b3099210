import { countTry } from '../../frame/countTry.ts';
import { DAY, koreanDay } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';

/** How often a day something pays: with the same one, and in all. */
export const PAID_TIMES = {
  'trade-bonus': { withOne: 2, inAll: 10 },
  'gift-box': { withOne: 2, inAll: 10 },
  race: { withOne: 1, inAll: 2 },
  'later-race': { withOne: 2, inAll: 4 },
  'quiz-won': { withOne: 1, inAll: 2 },
  'quiz-cheered': { withOne: 2, inAll: 4 },
};

/**
 * Whether something that pays because others take part still does, and counts it. Otherwise two accounts of one person
 * could make of each other as much as they like. Each time uses up one of the company, so a round of friends has more of
 * it than a pair. Name no neighbours where they only keep a lonely player company: they are nobody's second account.
 */
export function paysForCompany(
  store: Store,
  what: keyof typeof PAID_TIMES,
  uid: number,
  company: readonly number[],
): boolean {
  const { withOne, inAll } = PAID_TIMES[what];
  const today = `${what}:${koreanDay(store.now())}:${uid}`;
  // More with the same one takes nothing away from what others bring.
  const isNew = (other: number) => countTry(store, `${today}:${other}`, DAY) <= withOne;
  if (company.length > 0 && !company.some(isNew)) return false;
  return countTry(store, today, DAY) <= inAll;
}
