import { z } from 'zod';
import type { CategorizeGameEndpoints } from '../../../src/api/categorizeGame/records.ts';
import {
  MOST_SORTING_POINTS_A_SECOND,
  POPPING_TIME_CHANCE,
  SORTING_TIME,
  sortingBonuses,
  sortingGame,
} from '../../content/games/categorizeGame.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { id } from '../../frame/request.ts';
import { koreanDay } from '../../store/Clock.ts';
import { beginPlay, bestPointsOf, endPlay, playsToday, pointsOfDay } from '../shared/dayPlays.ts';
import { sortingRanking } from './sortingRanking.ts';

const endpoint = endpointsOf<CategorizeGameEndpoints>();
const NO_PLAY_LEFT = 400;
const GAME = 'sorting';
const rules = {
  shortest: SORTING_TIME,
  longest: SORTING_TIME,
  mostPointsASecond: MOST_SORTING_POINTS_A_SECOND,
};

export const categorizeGame = [
  endpoint('GET /categorizeGame/info', {
    run: ({ store, player: { uid, regionCode } }) => ({
      categorizeGameInfo: {
        ...sortingGame(regionCode, koreanDay(store.now()), playsToday(store, uid, GAME)),
        bestPoints: bestPointsOf(store, uid, GAME),
      },
    }),
  }),

  endpoint('POST /categorizeGame/startGame', {
    run: ({ store, player: { uid } }) => {
      const hasBonus = store.random() < POPPING_TIME_CHANCE;
      const play = beginPlay(store, uid, GAME, { hasBonus }) ?? refuse(NO_PLAY_LEFT);
      return { categorizeGamePlay: { id: play.id }, isPoppingTime: play.hasBonus };
    },
  }),

  endpoint('POST /categorizeGame/endGame', {
    request: { categorizeGamePlayId: id(), totalPoints: id() },
    run: ({ store, player: { uid }, request: { categorizeGamePlayId, totalPoints } }) => {
      const play = endPlay(store, uid, GAME, { id: categorizeGamePlayId, points: totalPoints }, rules);
      if (!play) return { categorizeGameResult: null };
      const bonuses = sortingBonuses(play.points, play.hasBonus);
      const pop = Object.values(bonuses).reduce((sum, bonus) => sum + bonus, 0);
      store.ledger.settle(uid, { give: { pop }, reason: GAME });
      return { categorizeGameResult: { totalPoints: play.points, ...bonuses } };
    },
  }),

  endpoint('GET /categorizeGame/rank', {
    request: { targetDate: z.union([z.literal('today'), z.iso.date()]) },
    run: ({ store, player, request: { targetDate } }) => {
      const now = store.now();
      const day = targetDate === 'today' ? koreanDay(now) : targetDate;
      return {
        currentTime: now,
        myPlayRecords: pointsOfDay(store, player.uid, GAME, day).map((totalPoints) => ({ totalPoints })),
        rankUsers: sortingRanking(store, player, GAME, day),
      };
    },
  }),
];
