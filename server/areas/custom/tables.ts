import type { TableSteps } from '../../store/Database.ts';

/** Designs for fidgets and parts of maps, which players submitted for review. */
export const customTables: TableSteps = {
  name: 'customs',
  steps: [
    // `picture` and `pressed` are names of uploads. `pressed` is shown during a touch, '' if a touch changes nothing.
    `CREATE TABLE customs (
       id INTEGER PRIMARY KEY AUTOINCREMENT, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       type INTEGER NOT NULL, name TEXT NOT NULL, story TEXT NOT NULL, picture TEXT NOT NULL, pressed TEXT NOT NULL,
       nickname TEXT NOT NULL, email TEXT NOT NULL, phone TEXT NOT NULL, status INTEGER NOT NULL DEFAULT 0,
       is_hidden INTEGER NOT NULL DEFAULT 0, at INTEGER NOT NULL
     );
     CREATE INDEX customs_by_player ON customs (uid, type)`,
  ],
};
