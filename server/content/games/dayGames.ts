import { sortingGame } from './categorizeGame.ts';
import { tennisGame } from './catTennis.ts';
import type { DayGame } from './DayGame.ts';
import { moleGame } from './moleGame.ts';

const games = { tennis: tennisGame, sorting: sortingGame, moles: moleGame };

export type DayGameName = keyof typeof games;
export type BonusesOf = { [Name in DayGameName]: ReturnType<(typeof games)[Name]['bonusesOf']> };

/** Each game with so many plays a day: its door on home, its pay, its place in the economy and a scene to try it come from here. */
export const dayGames: { readonly [Name in DayGameName]: DayGame<BonusesOf[Name]> } = games;

/** Plays are counted under these names. The stairs have hearts; snack time, snack shop and drawing share a prize. */
export type GameName = DayGameName | 'stairs' | 'day prize';
