import type { StairGameEndpoints } from '../../../src/api/stairGame/records.ts';
import {
  COIN_POP,
  FIRST_BONUS_STEP,
  MOST_POP_OF_A_PLAY,
  MOST_STEPS_A_SECOND,
  poppingTime,
  stairGameInfo,
  stairGameOption,
} from '../../content/stairGame.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { id } from '../../frame/request.ts';
import type { TableSteps } from '../../store/Database.ts';
import { beginPlay, bestPointsOf, endedPlay, endPlay, playsToday } from '../dayPlays.ts';
import { heartAdsOf, heartsOf, refillHearts, takeHeart } from './stairHearts.ts';

const endpoint = endpointsOf<StairGameEndpoints>();
const REFUSED = 400;
const GAME = 'stairs';

export const stairGame = [
  endpoint('GET /stairGame/userGameHeart', {
    run: ({ store, player }) => ({ userGameHeartInfo: heartsOf(store, player.uid) }),
  }),

  endpoint('GET /stairGame/userStairGame', {
    run: ({ store, player }) => ({ userStairGame: { bestRecord: bestPointsOf(store, player.uid, GAME) } }),
  }),

  endpoint('GET /stairGame/stairGameInfo', { run: ({ player }) => stairGameInfo(player.regionCode) }),

  endpoint('POST /stairGame/startGame', {
    run: ({ store, player }) => {
      if (!takeHeart(store, player.uid)) refuse(REFUSED);
      const hasBonus = playsToday(store, player.uid, GAME) === 0 || store.random() < poppingTime.chance;
      const play = beginPlay(store, player.uid, GAME, { hasBonus, limit: Infinity });
      return {
        stairGameOption: stairGameOption(hasBonus),
        userStairGamePlay: { id: play?.id ?? refuse(REFUSED) },
      };
    },
  }),

  endpoint('GET /stairGame/watchAd', { run: ({ store, player }) => heartAdsOf(store, player.uid) }),

  endpoint('POST /stairGame/watchAd', {
    run: ({ store, player: { uid } }) => {
      if (!refillHearts(store, uid)) refuse(REFUSED);
      return { ...heartAdsOf(store, uid), userGameHeartInfo: heartsOf(store, uid) };
    },
  }),

  endpoint('POST /stairGame/endGame', {
    request: { userStairGamePlayId: id(), coinAmount: id(), stepCount: id() },
    run: ({ store, player: { uid }, request }) => {
      const claim = { id: request.userStairGamePlayId, points: request.stepCount };
      const rules = { shortest: 0, mostPointsASecond: MOST_STEPS_A_SECOND };
      const steps = endPlay(store, uid, GAME, claim, rules)?.points ?? refuse(REFUSED);
      // No more than a coin on every stair that was climbed.
      const coinAmount = Math.min(request.coinAmount, MOST_POP_OF_A_PLAY, steps * COIN_POP);
      if (coinAmount > 0) store.ledger.settle(uid, { give: { pop: coinAmount }, reason: GAME });
      return { coinAmount };
    },
  }),

  endpoint('POST /stairGame/endPoppingtime', {
    request: { userStairGamePlayId: id() },
    run: ({ store, player: { uid }, request: { userStairGamePlayId } }) => {
      const play = endedPlay(store, uid, GAME, userStairGamePlayId);
      const deal = { give: { pop: poppingTime.pop }, reason: GAME, key: `popping:${userStairGamePlayId}` };
      if (!play?.hasBonus || play.points < FIRST_BONUS_STEP || store.ledger.settle(uid, deal) !== 'done')
        refuse(REFUSED);
      return { coinAmount: poppingTime.pop };
    },
  }),
];

export const stairGameTables: TableSteps = {
  name: 'stair game',
  steps: [
    `CREATE TABLE stair_hearts (
       uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, full_at INTEGER NOT NULL
     );
     CREATE TABLE stair_heart_ads (
       uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, day TEXT NOT NULL, ads INTEGER NOT NULL
     );`,
  ],
};
