import { z } from 'zod';
import type { CatTennisEndpoints } from '../../../src/api/catTennis/records.ts';
import {
  GOLDEN_BALL_CHANCE,
  MOST_TENNIS_POINTS_A_SECOND,
  SHORTEST_TENNIS,
  tennisBalls,
  tennisBonuses,
  tennisResources,
} from '../../content/games/catTennis.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { id } from '../../frame/request.ts';
import { beginPlay, bestPointsOf, endPlay, playsToday } from '../shared/dayPlays.ts';

const endpoint = endpointsOf<CatTennisEndpoints>();
const REFUSED = 400;
const GAME = 'tennis';
const rules = { shortest: SHORTEST_TENNIS, mostPointsASecond: MOST_TENNIS_POINTS_A_SECOND };

export const catTennis = [
  endpoint('GET /catTennis/info', {
    run: ({ store, player: { uid, regionCode } }) => ({
      catTennisInfo: {
        currentPlayNum: playsToday(store, uid, GAME),
        bestPoints: bestPointsOf(store, uid, GAME),
        ballInfoList: tennisBalls,
        uiResources: tennisResources(regionCode),
      },
    }),
  }),

  endpoint('POST /catTennis/start', {
    run: ({ store, player: { uid } }) => {
      const hasBonus = store.random() < GOLDEN_BALL_CHANCE;
      const play = beginPlay(store, uid, GAME, { hasBonus }) ?? refuse(REFUSED);
      return { isGoldenBallRound: play.hasBonus, catTennisGamePlayId: play.id };
    },
  }),

  endpoint('POST /catTennis/endGame', {
    request: { catTennisGamePlayId: id(), isGoldenBallEarned: z.boolean(), points: id() },
    run: ({ store, player: { uid }, request: { catTennisGamePlayId, isGoldenBallEarned, points } }) => {
      const play = endPlay(store, uid, GAME, { id: catTennisGamePlayId, points }, rules) ?? refuse(REFUSED);
      const gameResult = tennisBonuses(play.points, play.hasBonus && isGoldenBallEarned);
      const pop = Object.values(gameResult).reduce((sum, bonus) => sum + bonus, 0);
      store.ledger.settle(uid, { give: { pop }, reason: GAME });
      return { statusCode: 201, gameResult };
    },
  }),
];
