import { sortingGame } from './categorizeGame.ts';
import { tennisGame } from './catTennis.ts';
import type { DayGame } from './DayGame.ts';
import { moleGame } from './moleGame.ts';

/** Each game with so many plays a day: its door on home, what it may pay and a scene to try it come from here. */
export const dayGames = {
  tennis: tennisGame,
  sorting: sortingGame,
  moles: moleGame,
} satisfies Record<string, DayGame>;

export type DayGameName = keyof typeof dayGames;

/** Plays are counted under these names. The stairs have hearts; snack time, snack shop and drawing share a prize. */
export type GameName = DayGameName | 'stairs' | 'day prize';
