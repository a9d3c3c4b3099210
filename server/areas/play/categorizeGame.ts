import { z } from 'zod';
import type { CategorizeGameEndpoints } from '../../../src/api/categorizeGame/records.ts';
import { sortingGame, sortingInfo } from '../../content/games/categorizeGame.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { count, id } from '../../frame/request.ts';
import { koreanDay } from '../../store/Clock.ts';
import { beginPlay, bestPointsOf, playsToday, pointsOfDay } from '../shared/dayPlays.ts';
import { rewardPlay } from './rewardPlay.ts';
import { sortingRanking } from './sortingRanking.ts';

const endpoint = endpointsOf<CategorizeGameEndpoints>();
const NO_PLAY_LEFT = 400;
const GAME = 'sorting';

export const categorizeGame = [
  endpoint('GET /categorizeGame/info', {
    run: ({ store, player: { uid, regionCode } }) => ({
      categorizeGameInfo: {
        ...sortingInfo(regionCode, koreanDay(store.now()), playsToday(store, uid, GAME)),
        bestPoints: bestPointsOf(store, uid, GAME),
      },
    }),
  }),

  endpoint.idempotent('POST /categorizeGame/startGame', {
    run: ({ store, player: { uid } }) => {
      const offersBonus = store.random() < sortingGame.bonusChance;
      const play = beginPlay(store, uid, GAME, { offersBonus }) ?? refuse(NO_PLAY_LEFT);
      return { categorizeGamePlay: { id: play.id }, isPoppingTime: play.offersBonus };
    },
  }),

  endpoint.idempotent('POST /categorizeGame/endGame', {
    request: { categorizeGamePlayId: id(), totalPoints: count() },
    run: ({ store, player: { uid }, request: { categorizeGamePlayId, totalPoints } }) => {
      const end = { id: categorizeGamePlayId, points: totalPoints };
      const ended = rewardPlay(store, uid, GAME, end);
      return { categorizeGameResult: ended ? { totalPoints: ended.points, ...ended.popBonuses } : null };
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
        rankUsers: sortingRanking(store, player, day),
      };
    },
  }),
];
