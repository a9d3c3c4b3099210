import type { TableSteps } from '../../../store/Database.ts';

/**
 * A postcard without a message is a resident's: the server's content has its text. `number` is the random postal code on the
 * card. `is_win` is empty for postcards without a reply: replies come at the end of a raffle, at most one for each player.
 */
export const raffleTables: TableSteps = {
  name: 'raffle',
  steps: [
    `CREATE TABLE raffles (id INTEGER PRIMARY KEY, ends_at INTEGER NOT NULL);
     CREATE TABLE raffle_items (
       id INTEGER PRIMARY KEY, raffle INTEGER NOT NULL REFERENCES raffles (id), item INTEGER NOT NULL, copies INTEGER NOT NULL
     );
     CREATE INDEX raffle_items_by_raffle ON raffle_items (raffle);
     CREATE TABLE postcards (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       raffle_item INTEGER NOT NULL REFERENCES raffle_items (id), number INTEGER NOT NULL, message TEXT,
       at INTEGER NOT NULL, day TEXT NOT NULL, is_win INTEGER, is_paid INTEGER NOT NULL DEFAULT 0
     );
     CREATE INDEX postcards_by_item ON postcards (raffle_item, is_win);
     CREATE UNIQUE INDEX postcards_by_day ON postcards (uid, day) WHERE message IS NOT NULL;`,
    'CREATE INDEX postcards_by_player ON postcards (uid, at)',
  ],
};
