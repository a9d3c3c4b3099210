import type { Prize } from './Prize.ts';

/** Worth some 140 POP on average. A day has six, most of them after an ad. */
export const dayPrizes: readonly Prize[] = [
  { pop: 100, weight: 38 },
  { pop: 150, weight: 24 },
  { pop: 200, weight: 12 },
  { pop: 500, weight: 4 },
  { cube: 3, weight: 10 },
  { cube: 10, weight: 2 },
  { itemId: 122, weight: 6 },
  { itemId: 131, weight: 4 },
];
