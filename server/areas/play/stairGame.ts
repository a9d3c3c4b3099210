import type { StairGameEndpoints } from '../../../src/api/stairGame/records.ts';
import {
  COIN_POP,
  FIRST_BONUS_STEP,
  MOST_POP_A_SECOND,
  MOST_POP_OF_A_PLAY,
  MOST_STEPS_A_SECOND,
  REWARDED_PLAYS,
  poppingTime,
  SHORTEST_WITH_BONUS,
  stairGameInfo,
  stairGameOption,
} from '../../content/games/stairGame.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { count, id } from '../../frame/request.ts';
import type { TableSteps } from '../../store/Database.ts';
import type { Store } from '../../store/Store.ts';
import {
  beginPlay,
  bestPointsOf,
  endedPlay,
  endPlay,
  hasEverPlayed,
  playNumberOfDay,
  playsToday,
} from '../shared/dayPlays.ts';
import { heartAdsOf, heartsOf, refillHearts, takeHeart } from './stairHearts.ts';

const endpoint = endpointsOf<StairGameEndpoints>();
const REFUSED = 400;
const GAME = 'stairs';

export const stairGame = [
  endpoint('GET /stairGame/userGameHeart', {
    run: ({ store, player }) => ({ userGameHeartInfo: heartsOf(store, player.uid) }),
  }),

  endpoint('GET /stairGame/userStairGame', {
    run: ({ store, player: { uid } }) => ({
      userStairGame: {
        bestRecord: bestPointsOf(store, uid, GAME),
        canWinCoins: hasRewardedPlaysLeft(store, uid),
      },
    }),
  }),

  endpoint('GET /stairGame/stairGameInfo', { run: ({ player }) => stairGameInfo(player.regionCode) }),

  endpoint.idempotent('POST /stairGame/startGame', {
    run: ({ store, player }) => {
      if (!takeHeart(store, player.uid)) refuse(REFUSED);
      const canWinCoins = hasRewardedPlaysLeft(store, player.uid);
      const isLucky = !hasEverPlayed(store, player.uid, GAME) || store.random() < poppingTime.chance;
      const offersBonus = canWinCoins && isLucky;
      const play = beginPlay(store, player.uid, GAME, { offersBonus, limit: Infinity });
      return {
        stairGameOption: stairGameOption(offersBonus, canWinCoins),
        userStairGamePlay: { id: play?.id ?? refuse(REFUSED) },
      };
    },
  }),

  endpoint('GET /stairGame/watchAd', { run: ({ store, player }) => heartAdsOf(store, player.uid) }),

  endpoint.idempotent('POST /stairGame/watchAd', {
    run: ({ store, player: { uid } }) => {
      if (!refillHearts(store, uid)) refuse(REFUSED);
      return { ...heartAdsOf(store, uid), userGameHeartInfo: heartsOf(store, uid) };
    },
  }),

  endpoint.idempotent('POST /stairGame/endGame', {
    request: { userStairGamePlayId: id(), coinAmount: count(), stepCount: count() },
    run: ({ store, player: { uid }, request }) => {
      const claim = { id: request.userStairGamePlayId, points: request.stepCount };
      const rules = { shortest: 0, mostPointsASecond: MOST_STEPS_A_SECOND };
      const play = endPlay(store, uid, GAME, claim, rules) ?? refuse(REFUSED);
      const coinAmount = Math.min(
        request.coinAmount,
        mostPopOf(play.points, play.lasted, playNumberOfDay(store, play.id)),
      );
      if (coinAmount > 0) store.ledger.settle(uid, { give: { pop: coinAmount }, reason: GAME });
      return { coinAmount };
    },
  }),

  // Popping time comes after a play in which the player found a bonus coin: they burst a pouch of POP.
  endpoint.idempotent('POST /stairGame/endPoppingtime', {
    request: { userStairGamePlayId: id() },
    run: ({ store, player: { uid }, request: { userStairGamePlayId } }) => {
      const play = endedPlay(store, uid, GAME, userStairGamePlayId);
      const deal = { give: { pop: poppingTime.pop }, reason: GAME, key: `popping:${userStairGamePlayId}` };
      if (
        !play?.offersBonus ||
        play.points < FIRST_BONUS_STEP ||
        play.age < SHORTEST_WITH_BONUS ||
        store.ledger.settle(uid, deal) !== 'done'
      )
        refuse(REFUSED);
      return { coinAmount: poppingTime.pop };
    },
  }),
];

/** Whether the player can still win coins in the next play of the day. */
const hasRewardedPlaysLeft = (store: Store, uid: number) => playsToday(store, uid, GAME) < REWARDED_PLAYS;

/**
 * The most POP that a play can bring: a coin on every stair that was climbed, and no more than there was time for. Only the
 * first `REWARDED_PLAYS` plays of a day bring any.
 */
function mostPopOf(steps: number, lasted: number, place: number): number {
  if (place > REWARDED_PLAYS) return 0;
  const coinsInTime = Math.floor((lasted / 1000) * (MOST_POP_A_SECOND / COIN_POP));
  return Math.min(MOST_POP_OF_A_PLAY, Math.min(steps, coinsInTime) * COIN_POP);
}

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
