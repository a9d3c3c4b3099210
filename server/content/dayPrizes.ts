import type { Prize } from './Prize.ts';

/**
 * Worth some 65 POP on average, a good third of it in cubes and fidgets. A day has six, most of them after an ad: together
 * with what special guests leave, no more than a third of what a day brings otherwise.
 */
export const dayPrizes: readonly Prize[] = [
  { pop: 30, weight: 42 },
  { pop: 50, weight: 22 },
  { pop: 100, weight: 8 },
  { pop: 300, weight: 2 },
  { cube: 3, weight: 14 },
  { cube: 10, weight: 2 },
  { itemId: 122, weight: 6 },
  { itemId: 131, weight: 4 },
];
