import type { TableSteps } from '../../store/Database.ts';

export const userTables: TableSteps = {
  name: 'users',
  steps: [
    // `verified` holds mail addresses and phone numbers, `pack_order` how players have sorted their sticker packs.
    // `continuity` counts the days in a row on which a player checked in before `day`.
    `CREATE TABLE social_links (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, kind INTEGER NOT NULL, url TEXT NOT NULL,
       created_at INTEGER NOT NULL, updated_at INTEGER NOT NULL, UNIQUE (uid, kind)
     );
     CREATE TABLE push_settings (
       uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, friend INTEGER NOT NULL, invite INTEGER NOT NULL, chat INTEGER NOT NULL
     );
     CREATE TABLE verified (
       uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, kind TEXT NOT NULL, address TEXT NOT NULL, at INTEGER NOT NULL,
       PRIMARY KEY (uid, kind), UNIQUE (kind, address)
     ) WITHOUT ROWID;
     CREATE TABLE attendance (
       uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, continuity INTEGER NOT NULL, day TEXT NOT NULL
     );
     CREATE TABLE ad_bonuses (uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, at INTEGER NOT NULL);
     CREATE TABLE reports (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL, target INTEGER NOT NULL, type INTEGER NOT NULL, reason TEXT NOT NULL, at INTEGER NOT NULL
     );
     CREATE TABLE profile_themes (uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, theme INTEGER NOT NULL);
     CREATE TABLE pack_order (
       uid INTEGER NOT NULL REFERENCES players (uid) ON DELETE CASCADE, pack INTEGER NOT NULL, position INTEGER NOT NULL,
       PRIMARY KEY (uid, pack)
     ) WITHOUT ROWID;`,
    // `left_over` counts the presents still to come; `day` is the day of the last one, at first that of the sign-up.
    `CREATE TABLE welcome_presents (
       uid INTEGER PRIMARY KEY REFERENCES players (uid) ON DELETE CASCADE, left_over INTEGER NOT NULL, day TEXT NOT NULL
     );`,
  ],
};
