import type { Party } from '../home/calendar.ts';
import type { Reward } from '../Prize.ts';

/** What can be had once a season. */
export interface Seasonal {
  /** Of its own, for the books: 'anniversary'. It never changes. */
  name: string;
  /** With their first day it begins anew. */
  parties: readonly Party[];
}

/** Days or doors with one reward each. */
export interface DayCalendar extends Seasonal {
  /** The first is day 1. `instead` is for whoever has the avatar, shelf or pack already. */
  days: readonly (Reward & { instead?: Reward })[];
}
