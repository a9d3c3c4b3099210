import type { TableSteps } from '../../store/Database.ts';

export const contestTables: TableSteps = {
  name: 'contest',
  steps: [
    // Ids of players' comments begin above 1,000,000: `seededComments` have the lower ones.
    `CREATE TABLE contest_entries (
       id INTEGER PRIMARY KEY, uid INTEGER NOT NULL, name TEXT NOT NULL, nickname TEXT NOT NULL, story TEXT NOT NULL,
       picture TEXT NOT NULL, pressed_picture TEXT NOT NULL, at INTEGER NOT NULL
     );
     CREATE TABLE contest_votes (
       entry INTEGER NOT NULL, uid INTEGER NOT NULL, day TEXT NOT NULL,
       PRIMARY KEY (uid, day, entry)
     ) WITHOUT ROWID;
     CREATE INDEX contest_votes_by_entry ON contest_votes (entry);
     CREATE TABLE contest_comments (
       id INTEGER PRIMARY KEY AUTOINCREMENT, entry INTEGER NOT NULL, uid INTEGER NOT NULL, text TEXT NOT NULL,
       at INTEGER NOT NULL, removed_at INTEGER
     );
     CREATE INDEX contest_comments_by_entry ON contest_comments (entry, id);
     CREATE INDEX contest_comments_by_player ON contest_comments (uid);
     CREATE TABLE contest_likes (comment INTEGER NOT NULL, uid INTEGER NOT NULL, PRIMARY KEY (comment, uid)) WITHOUT ROWID;
     CREATE TABLE contest_reports (comment INTEGER NOT NULL, uid INTEGER NOT NULL, PRIMARY KEY (comment, uid)) WITHOUT ROWID;
     INSERT INTO sqlite_sequence (name, seq) VALUES ('contest_comments', 1000000);`,
    // Finds the comments of an entry's creator quickly, also among thousands of others.
    `DROP INDEX contest_comments_by_player;
     CREATE INDEX contest_comments_by_player ON contest_comments (uid, entry, id);`,
    // Each vote is added to a total: counting all votes of a popular entry for every viewer would delay all other requests.
    `DROP INDEX contest_votes_by_entry;
     CREATE TABLE contest_totals (entry INTEGER PRIMARY KEY, votes INTEGER NOT NULL);
     INSERT INTO contest_totals SELECT entry, count(*) FROM contest_votes GROUP BY entry;
     CREATE TRIGGER contest_vote_counts AFTER INSERT ON contest_votes BEGIN
       INSERT INTO contest_totals VALUES (new.entry, 1) ON CONFLICT (entry) DO UPDATE SET votes = votes + 1;
     END;`,
    'ALTER TABLE contest_entries DROP COLUMN at',
  ],
};
