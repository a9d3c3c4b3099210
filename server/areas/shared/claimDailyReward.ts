import { countTry } from '../../frame/countTry.ts';
import { DAY, koreanDay } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';

/** How often a day a player gets each reward: for playing with the same other player, and in all. */
export const REWARDS_A_DAY = {
  'trade-bonus': { withSamePlayer: 2, inAll: 10 },
  'gift-box': { withSamePlayer: 2, inAll: 10 },
  race: { withSamePlayer: 1, inAll: 2 },
  /** For further races, once the rewards of `race` are used up. */
  'later-race': { withSamePlayer: 2, inAll: 4 },
  'quiz-won': { withSamePlayer: 1, inAll: 2 },
  /** For players who gave a wrong answer and then watched the winners. */
  'quiz-cheered': { withSamePlayer: 2, inAll: 4 },
};

/**
 * Whether the player still gets this reward for playing with others today, and counts it: without a limit, a person could
 * earn endlessly with two accounts. `company` are the other players. Each reward uses up the limit `withSamePlayer` of only one
 * of them, so that a group of friends earns more than a pair. Computer players who only fill up a race or a quiz do not belong in
 * `company`: they are no second accounts.
 */
export function claimDailyReward(
  store: Store,
  what: keyof typeof REWARDS_A_DAY,
  uid: number,
  company: readonly number[],
): boolean {
  const { withSamePlayer, inAll } = REWARDS_A_DAY[what];
  const today = `${what}:${koreanDay(store.now())}:${uid}`;
  // Refused repeats with the same player do not count towards `inAll`.
  const isNew = (other: number) => countTry(store, `${today}:${other}`, DAY) <= withSamePlayer;
  if (company.length > 0 && !company.some(isNew)) return false;
  return countTry(store, today, DAY) <= inAll;
}
