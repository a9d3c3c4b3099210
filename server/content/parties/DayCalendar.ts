import type { Party } from '../home/calendar.ts';
import type { Reward } from '../Prize.ts';

/** Rewards that each player can get once a season. */
export interface Seasonal {
  /** The name under which the players' rewards are stored, such as 'anniversary'. It may never change. */
  name: string;
  /** A new season begins on the first day of these parties. */
  parties: readonly Party[];
}

/** Days or doors with one reward each. */
export interface DayCalendar extends Seasonal {
  /** The first is day 1. `instead` is for players who have the avatar, shelf or pack already. */
  days: readonly (Reward & { instead?: Reward })[];
}
