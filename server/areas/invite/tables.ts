import type { TableSteps } from '../../store/Database.ts';

export const inviteTables: TableSteps = {
  name: 'invites',
  steps: [
    `CREATE TABLE invites (
       id INTEGER PRIMARY KEY AUTOINCREMENT, room INTEGER NOT NULL REFERENCES rooms (id) ON DELETE CASCADE,
       sender INTEGER NOT NULL, receiver INTEGER NOT NULL, is_answered INTEGER NOT NULL DEFAULT 0, created_at INTEGER NOT NULL,
       UNIQUE (room, receiver)
     );
     CREATE INDEX invites_by_receiver ON invites (receiver, is_answered, id);`,
  ],
};
