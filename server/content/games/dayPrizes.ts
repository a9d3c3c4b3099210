import type { Prize } from '../Prize.ts';

/**
 * The prizes of snack time, the snack shop and the drawing game. One is worth some 70 POP on average, half of it in cubes and
 * fidgets. Players get up to six a day, most of them after an ad. Together with the POP from the snack shop's special guests,
 * they are worth at most a third of everything else that a player gets in a day.
 */
export const dayPrizes: readonly Prize[] = [
  { pop: 30, weight: 34 },
  { pop: 50, weight: 24 },
  { pop: 100, weight: 9 },
  { pop: 300, weight: 1 },
  { cube: 3, weight: 14 },
  { cube: 10, weight: 2 },
  { itemId: 122, weight: 9 },
  { itemId: 131, weight: 7 },
];

/**
 * The shortest possible play of snack time, in milliseconds: four quick bites, the first of them at once. Plays of
 * the snack shop and of the drawing game take longer.
 */
export const SHORTEST_PLAY = 2500;
