import type { TableSteps } from '../../store/Database.ts';

/**
 * A friendship has a row for each of the two players. A block or a request has only one row. Ended friendships and blocks keep
 * their rows, with another `status`.
 */
export const friendTables: TableSteps = {
  name: 'friends',
  steps: [
    `CREATE TABLE friends (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       friend INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       status INTEGER NOT NULL, nickname TEXT NOT NULL DEFAULT '', favorite INTEGER NOT NULL DEFAULT 0, updated_at INTEGER NOT NULL,
       UNIQUE (uid, friend)
     );
     CREATE INDEX friends_by_status ON friends (uid, status, id);
     CREATE TABLE friend_requests (
       id INTEGER PRIMARY KEY, sender INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       receiver INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, status INTEGER NOT NULL, updated_at INTEGER NOT NULL,
       UNIQUE (sender, receiver)
     );
     CREATE INDEX friend_requests_by_receiver ON friend_requests (receiver, status, id);
     CREATE TABLE blocks (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       target INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, status INTEGER NOT NULL, updated_at INTEGER NOT NULL,
       UNIQUE (uid, target)
     );`,
  ],
};
