import type { TableSteps } from '../../store/Database.ts';

/**
 * One row for each time that a player was given tickets: `amount` is how many of them are left. `given_for` is the reason,
 * such as 'votes:2025-08-01': a player gets tickets only once for the same one.
 */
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
