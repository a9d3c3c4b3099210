import type { TableSteps } from '../../store/Database.ts';

/**
 * In `trades`, `game` tells the edition: trading has an id of its own in each.
 *
 * In `agreements`, `tables` is JSON: all that lay on both players' tables when this player agreed. It is null after the player
 * has taken the agreement back. The row stays, because its `turn` shows which requests come too late.
 */
export const tradeTables: TableSteps = {
  name: 'trades',
  steps: [
    `CREATE TABLE trades (
       id INTEGER PRIMARY KEY AUTOINCREMENT, room INTEGER NOT NULL UNIQUE REFERENCES rooms (id) ON DELETE CASCADE,
       game INTEGER NOT NULL, kind INTEGER NOT NULL, host INTEGER NOT NULL, guest INTEGER NOT NULL,
       status INTEGER NOT NULL, ended_by INTEGER, ended_at INTEGER,
       host_gave TEXT NOT NULL DEFAULT '[]', guest_gave TEXT NOT NULL DEFAULT '[]'
     );
     CREATE INDEX trades_by_host ON trades (host, game, status, id);
     CREATE INDEX trades_by_guest ON trades (guest, game, status, id);
     CREATE TABLE agreements (
       trade INTEGER NOT NULL REFERENCES trades (id) ON DELETE CASCADE, uid INTEGER NOT NULL,
       turn INTEGER NOT NULL, tables TEXT,
       PRIMARY KEY (trade, uid)
     ) WITHOUT ROWID;`,
    // Trades with characters of the game, numbered by the player's app.
    `CREATE TABLE character_trades (
       uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, trade INTEGER NOT NULL,
       character INTEGER NOT NULL, turn INTEGER NOT NULL, given TEXT NOT NULL, offered TEXT NOT NULL, received TEXT,
       PRIMARY KEY (uid, trade)
     ) WITHOUT ROWID;`,
  ],
};
