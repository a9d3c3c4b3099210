import type { Prize } from './Prize.ts';

/** What the halves of a lottery ticket hide, the best first: place 0 is the first prize. */
export const lotteryPrizes: readonly Prize[] = [
  { itemId: 266, weight: 2 },
  { itemId: 267, weight: 5 },
  { cube: 10, weight: 5 },
  { pop: 1000, weight: 10 },
  { pop: 300, weight: 20 },
];

/** For a ticket whose halves differ. */
export const lotteryConsolation: Prize = { pop: 50, weight: 58 };
