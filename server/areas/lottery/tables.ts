import type { TableSteps } from '../../store/Database.ts';

/** One row for each gift of tickets: `amount` is how many are left. They expire together. */
export const lotteryTables: TableSteps = {
  name: 'lottery',
  steps: [
    `CREATE TABLE lottery_tickets (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       amount INTEGER NOT NULL CHECK (amount >= 0), expires_at INTEGER NOT NULL, given_for TEXT
     );
     CREATE UNIQUE INDEX lottery_tickets_by_reason ON lottery_tickets (uid, given_for);`,
  ],
};
