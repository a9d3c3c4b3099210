import type { KujiEndpoints } from '../../../src/api/kuji/records.ts';
import { dayPrizes } from '../../content/dayPrizes.ts';
import { kujiPrize, prizeGoods } from '../../content/Prize.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { beginPlay, PLAYS_A_DAY, playsToday } from '../dayPlays.ts';
import { drawPlace } from '../drawPlace.ts';

const endpoint = endpointsOf<KujiEndpoints>();

const NO_PLAY_LEFT = 400;
/** Under this name the plays of a day are counted. */
export const DAY_PRIZE = 'day prize';

/** Snack time, snack shop and drawing end with the same prize and share the plays of a day. */
export const dayPrize = [
  endpoint('GET /kuji/checkAttendanceCountV2', {
    run: ({ store, player }) => ({
      howManyTimeWatchAd: playsToday(store, player.uid, DAY_PRIZE),
      watchAdLimit: PLAYS_A_DAY,
    }),
  }),

  endpoint('POST /kuji/drawAttendance', {
    run: ({ store, player }) => {
      const play = beginPlay(store, player.uid, DAY_PRIZE) ?? refuse(NO_PLAY_LEFT);
      const prize = dayPrizes[drawPlace(store, player.uid, dayPrizes)] ?? refuse(NO_PLAY_LEFT);
      const key = `${DAY_PRIZE}:${play.id}`;
      store.ledger.settle(player.uid, { give: prizeGoods(prize), reason: DAY_PRIZE, key });
      return { drawResult: kujiPrize(prize, player.regionCode, store.now()) };
    },
  }),
];
