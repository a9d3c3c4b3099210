import type { MoleGameEndpoints } from '../../../src/api/moleGame/records.ts';
import { moleGame as game, moleGameInfo } from '../../content/games/moleGame.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { count, id } from '../../frame/request.ts';
import { beginPlay, bestPointsOf, hasEverPlayed, playsToday } from '../shared/dayPlays.ts';
import { rewardPlay } from './rewardPlay.ts';

const endpoint = endpointsOf<MoleGameEndpoints>();
const REFUSED = 400;
const GAME = 'moles';

export const moleGame = [
  endpoint('GET /moleGame/info', {
    run: ({ store, player: { uid, regionCode } }) => ({
      moleGameInfo: moleGameInfo(regionCode, playsToday(store, uid, GAME), bestPointsOf(store, uid, GAME)),
    }),
  }),

  endpoint.idempotent('POST /moleGame/start', {
    run: ({ store, player: { uid } }) => {
      const offersBonus = !hasEverPlayed(store, uid, GAME) || store.random() < game.bonusChance;
      const play = beginPlay(store, uid, GAME, { offersBonus }) ?? refuse(REFUSED);
      return { moleGamePlay: { id: play.id }, isPoppingTime: offersBonus };
    },
  }),

  endpoint.idempotent('POST /moleGame/end', {
    request: { moleGamePlayId: id(), totalPoints: count(), totalPop: count() },
    run: ({ store, player: { uid }, request: { moleGamePlayId, totalPoints, totalPop } }) => {
      const end = { id: moleGamePlayId, points: totalPoints, caughtPop: totalPop };
      const { points, popBonuses } = rewardPlay(store, uid, GAME, end) ?? refuse(REFUSED);
      return { statusCode: 201, moleGameResult: { totalPoints: points, ...popBonuses } };
    },
  }),
];
