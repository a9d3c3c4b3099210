import { sortingGame } from './categorizeGame.ts';
import { tennisGame } from './catTennis.ts';
import type { DayGame } from './DayGame.ts';
import { moleGame } from './moleGame.ts';

const games = { tennis: tennisGame, sorting: sortingGame, moles: moleGame };

export type DayGameName = keyof typeof games;
export type BonusesOf = { [Name in DayGameName]: ReturnType<(typeof games)[Name]['earningsOf']> };

/**
 * The games with a limited number of plays a day. Home's links to them, their rewards, the simulated economy and the scenes
 * for trying them are all made from this list.
 */
export const dayGames: { readonly [Name in DayGameName]: DayGame<BonusesOf[Name]> } = games;

/**
 * The names under which plays are stored. 'stairs' is not among `dayGames`: hearts limit its plays, not a number a day.
 * 'day prize' stands for three games that share the plays of a day: snack time, the snack shop, and the one in which players
 * draw spells.
 */
export type GameName = DayGameName | 'stairs' | 'day prize';
