import type { TableSteps } from '../../store/Database.ts';

export const shopTables: TableSteps = {
  name: 'shop',
  steps: [
    `CREATE TABLE gifts (
       id INTEGER PRIMARY KEY, sender INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       receiver INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, kind TEXT NOT NULL, item INTEGER NOT NULL, item_name TEXT NOT NULL,
       paid_cube INTEGER NOT NULL, status INTEGER NOT NULL, created_at INTEGER NOT NULL, answered_at INTEGER, is_closed INTEGER NOT NULL DEFAULT 0
     );
     CREATE INDEX gifts_by_sender ON gifts (sender, status);
     CREATE INDEX gifts_by_receiver ON gifts (receiver, status);
     CREATE TABLE purchases (
       transaction_id TEXT PRIMARY KEY, uid INTEGER NOT NULL, product TEXT NOT NULL, at INTEGER NOT NULL
     ) WITHOUT ROWID;
     CREATE INDEX purchases_by_player ON purchases (uid);
     CREATE TABLE sales (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, sale INTEGER NOT NULL,
       bought INTEGER NOT NULL DEFAULT 0, created_at INTEGER NOT NULL
     );
     CREATE INDEX sales_by_player ON sales (uid);
     CREATE TABLE redeems (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, type TEXT NOT NULL, ref INTEGER NOT NULL,
       amount INTEGER NOT NULL, claimed_at INTEGER
     );
     CREATE INDEX redeems_by_player ON redeems (uid);`,
  ],
};
