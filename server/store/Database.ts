import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import Sqlite from 'libsql';

export type Value = string | number | bigint | null;

/** A table's history: each step runs once on every data folder, in order. Append steps, never change one. */
export interface TableSteps {
  name: string;
  steps: string[];
}

/** SQLite with statements that are prepared once and transactions that nest. */
export class Database {
  private readonly sqlite: Sqlite.Database;
  private readonly prepared = new Map<string, Sqlite.Statement>();
  private depth = 0;
  private afterCommit: (() => void)[] = [];

  constructor(path: string) {
    mkdirSync(dirname(path), { recursive: true });
    this.sqlite = new Sqlite(path);
    // The tools in server/world write while the server runs; a writer waits for its turn.
    this.sqlite.exec('PRAGMA busy_timeout = 5000');
    this.sqlite.exec('PRAGMA journal_mode = WAL');
    this.sqlite.exec('PRAGMA synchronous = NORMAL');
    this.sqlite.exec('PRAGMA foreign_keys = ON');
  }

  /** The first row, or nothing. Row shapes are the caller's word: SQL carries no types. */
  one<Row>(sql: string, ...values: Value[]): Row | undefined {
    // The driver's own get() is slower and adds a member of its own to the row.
    return this.all<Row>(sql, ...values)[0];
  }

  all<Row>(sql: string, ...values: Value[]): Row[] {
    return this.statement(sql).all(values) as Row[];
  }

  /** Answers how many rows changed and the id of a row just added. */
  run(sql: string, ...values: Value[]): { changes: number; id: number } {
    const { changes, lastInsertRowid } = this.statement(sql).run(values);
    return { changes, id: Number(lastInsertRowid) };
  }

  /** All of `work` or none of it. Inside another transaction it joins that one. */
  transact<T>(work: () => T): T {
    if (this.depth > 0) return work();
    this.sqlite.exec('BEGIN IMMEDIATE');
    this.depth += 1;
    let result: T;
    try {
      result = work();
      this.sqlite.exec('COMMIT');
    } catch (error) {
      this.afterCommit = [];
      if (this.sqlite.inTransaction) this.sqlite.exec('ROLLBACK');
      throw error;
    } finally {
      this.depth -= 1;
    }
    const waiting = this.afterCommit;
    this.afterCommit = [];
    for (const act of waiting) act();
    return result;
  }

  get isInTransaction(): boolean {
    return this.depth > 0;
  }

  /** Runs `act` once the running transaction is stored, and never if it fails; outside of one, at once. */
  onCommit(act: () => void): void {
    if (this.depth > 0) this.afterCommit.push(act);
    else act();
  }

  upgrade(tables: TableSteps): void {
    this.transact(() => {
      this.sqlite.exec(
        'CREATE TABLE IF NOT EXISTS table_steps (name TEXT PRIMARY KEY, done INTEGER NOT NULL)',
      );
      const done =
        this.one<{ done: number }>('SELECT done FROM table_steps WHERE name = ?', tables.name)?.done ?? 0;
      if (done >= tables.steps.length) return;
      for (const step of tables.steps.slice(done)) this.sqlite.exec(step);
      this.run(
        'INSERT OR REPLACE INTO table_steps (name, done) VALUES (?, ?)',
        tables.name,
        tables.steps.length,
      );
    });
  }

  close(): void {
    this.sqlite.close();
  }

  private statement(sql: string): Sqlite.Statement {
    let statement = this.prepared.get(sql);
    if (!statement) this.prepared.set(sql, (statement = this.sqlite.prepare(sql)));
    return statement;
  }
}
