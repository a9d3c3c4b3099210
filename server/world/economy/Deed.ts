import type { BannerKey } from '../../content/index.ts';
import type { Gain } from './gains.ts';

/** Something that can be done on a day. */
export interface Deed {
  /** What the table calls it. */
  source: string;
  minutes: number;
  gain: Gain;
  /** It is counted under this name, for what comes once or in its order. */
  counts?: string;
}

export interface GameDay {
  /** In Korea, "2027-03-01". */
  date: string;
  regionCode: string;
  events: readonly BannerKey[];
  /** Of the visit. */
  minutes: number;
  isNew: boolean;
  /** Days in a row with a visit before this one. */
  streak: number;
  /** How often something has been done before. */
  done: (name: string) => number;
}
