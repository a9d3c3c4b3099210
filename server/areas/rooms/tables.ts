import type { TableSteps } from '../../store/Database.ts';

/**
 * `server` is the id of a `GameServer`, in whose lobby the room is listed. `box` holds the saved contents of a mystery box.
 * `room_members` also keeps the players of ended rooms: only members may read what players send each other in a room, and the
 * last of it may arrive late.
 */
export const roomTables: TableSteps = {
  name: 'rooms',
  steps: [
    `CREATE TABLE rooms (
       id INTEGER PRIMARY KEY AUTOINCREMENT, server INTEGER NOT NULL, game INTEGER NOT NULL,
       host INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, title TEXT NOT NULL DEFAULT '',
       type INTEGER NOT NULL DEFAULT 0, status INTEGER NOT NULL DEFAULT 0, box TEXT, created_at INTEGER NOT NULL
     );
     CREATE INDEX rooms_by_server ON rooms (server, status, id);
     CREATE TABLE room_members (
       room INTEGER NOT NULL REFERENCES rooms (id) ON DELETE CASCADE,
       uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE,
       PRIMARY KEY (room, uid)
     ) WITHOUT ROWID;
     CREATE INDEX room_members_by_player ON room_members (uid, room);`,
    // Whether the room has ended and its live documents have been deleted.
    'ALTER TABLE rooms ADD COLUMN is_cleared INTEGER NOT NULL DEFAULT 0',
    // The latest time at which the game that runs in the room ends.
    'ALTER TABLE rooms ADD COLUMN playing_until INTEGER NOT NULL DEFAULT 0',
    // The players of that game, as JSON.
    `ALTER TABLE rooms ADD COLUMN players TEXT NOT NULL DEFAULT '[]'`,
  ],
};
