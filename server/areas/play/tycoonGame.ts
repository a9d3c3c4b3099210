import type { TycoonGameEndpoints } from '../../../src/api/tycoonGame/records.ts';
import { specialGuest, tycoonGameInfo } from '../../content/tycoonGame.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { koreanDay } from '../../store/Clock.ts';
import type { TableSteps } from '../../store/Database.ts';
import type { Store } from '../../store/Store.ts';
import { PLAYS_A_DAY, playsToday } from '../dayPlays.ts';
import { DAY_PRIZE } from './dayPrize.ts';

const endpoint = endpointsOf<TycoonGameEndpoints>();
const REFUSED = 400;

export const tycoonGameTables: TableSteps = {
  name: 'snack shop',
  steps: [
    // One line for each play of a day. Whoever opens the same play again gets the same answer.
    `CREATE TABLE special_guests (
       uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, day TEXT NOT NULL, play INTEGER NOT NULL,
       comes INTEGER NOT NULL, asked_at INTEGER NOT NULL, paid INTEGER NOT NULL DEFAULT 0,
       PRIMARY KEY (uid, day, play)
     ) WITHOUT ROWID;`,
  ],
};

const keyOf = (store: Store, uid: number) =>
  [uid, koreanDay(store.now()), playsToday(store, uid, DAY_PRIZE)] as const;

export const tycoonGame = [
  endpoint('GET /tycoonGame/info', {
    run: ({ player }) => ({ tycoonGameInfo: tycoonGameInfo(player.regionCode) }),
  }),

  endpoint('GET /tycoonGame/isSpecialGuest', {
    run: ({ store, player: { uid } }) => {
      const key = keyOf(store, uid);
      if (key[2] >= PLAYS_A_DAY) return { result: false };
      const comes = Number(store.random() < specialGuest.chance);
      const sql =
        'INSERT OR IGNORE INTO special_guests (uid, day, play, comes, asked_at) VALUES (?, ?, ?, ?, ?)';
      store.run(sql, ...key, comes, store.now());
      const guest = store.one<{ comes: number }>(
        'SELECT comes FROM special_guests WHERE uid = ? AND day = ? AND play = ? AND paid = 0',
        ...key,
      );
      return { result: guest?.comes === 1 };
    },
  }),

  endpoint('POST /tycoonGame/rewardSpecialGuest', {
    run: ({ store, player: { uid } }) => {
      // The play that was opened last, also when it went on past midnight.
      const { changes } = store.run(
        `UPDATE special_guests SET paid = 1
         WHERE uid = ? AND comes = 1 AND paid = 0 AND asked_at <= ? AND (day, play) =
           (SELECT day, play FROM special_guests WHERE uid = ? ORDER BY day DESC, play DESC LIMIT 1)`,
        uid,
        store.now() - specialGuest.earliest,
        uid,
      );
      if (changes === 0) refuse(REFUSED);
      const { pop } = specialGuest;
      store.ledger.settle(uid, { give: { pop }, reason: 'special guest' });
      return { specialReward: { rewardImage: '/cdn/tycoon_game/special_pop.png', rewardAmount: pop } };
    },
  }),
];
