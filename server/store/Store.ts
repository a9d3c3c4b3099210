import { join } from 'node:path';
import { Database, type TableSteps } from './Database.ts';
import { Ledger, ledgerTables } from './Ledger.ts';

const settingTables: TableSteps = {
  name: 'settings',
  steps: ['CREATE TABLE settings (name TEXT PRIMARY KEY, value TEXT NOT NULL) WITHOUT ROWID'],
};

/** Everything the back end remembers. Endpoints read and write through it, inside one transaction each. */
export class Store extends Database {
  readonly ledger = new Ledger(this, () => this.now());

  constructor(dataDir: string) {
    super(join(dataDir, 'zumple.db'));
    this.upgrade(settingTables);
    this.upgrade(ledgerTables);
  }

  /** The world's time in milliseconds; `npm run world -- clock` moves it. */
  now(): number {
    return Date.now() + Number(this.setting('clock') ?? 0);
  }

  setting(name: string): string | undefined {
    return this.one<{ value: string }>('SELECT value FROM settings WHERE name = ?', name)?.value;
  }

  setSetting(name: string, value: string | null): void {
    if (value === null) this.run('DELETE FROM settings WHERE name = ?', name);
    else this.run('INSERT OR REPLACE INTO settings (name, value) VALUES (?, ?)', name, value);
  }
}
