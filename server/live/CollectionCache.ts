import type { Fields } from '../../src/platform/documents/protocol.ts';
import type { Database } from '../store/Database.ts';
import type { DocumentChange } from './DocumentStore.ts';
import { collectionOf, idOf } from '../../src/platform/documents/protocol.ts';

export interface CachedDocument {
  readonly id: string;
  readonly version: number;
  readonly fields: Fields;
}

const MOST_COLLECTIONS = 300;

/** Collections in the state last committed: reading a long chat from its rows would hold everybody up. */
export class CollectionCache {
  private readonly database: Database;
  private readonly collections = new Map<string, Map<string, CachedDocument>>();
  private seenVersion = 0;

  constructor(database: Database) {
    this.database = database;
  }

  documentsOf(collection: string): Iterable<CachedDocument> {
    // Only the database itself knows what a running transaction has written so far.
    if (this.database.isInTransaction) return this.load(collection).values();
    this.noticeOtherProcesses();
    const documents = this.collections.get(collection) ?? this.load(collection);
    // The longest unused collection comes first, and goes first.
    this.collections.delete(collection);
    this.collections.set(collection, documents);
    const [oldest] = this.collections.keys();
    if (this.collections.size > MOST_COLLECTIONS && oldest !== undefined) this.collections.delete(oldest);
    return documents.values();
  }

  /** To be called when the changes are committed. */
  apply(changes: readonly DocumentChange[]): void {
    for (const { path, version, after } of changes) {
      const documents = this.collections.get(collectionOf(path));
      const id = idOf(path);
      if (after) documents?.set(id, { id, version, fields: after });
      else documents?.delete(id);
    }
  }

  // The tools in server/world write while the server runs.
  private noticeOtherProcesses(): void {
    const version = this.database.one<{ data_version: number }>('PRAGMA data_version')?.data_version ?? 0;
    if (version !== this.seenVersion) this.collections.clear();
    this.seenVersion = version;
  }

  private load(collection: string): Map<string, CachedDocument> {
    const rows = this.database.all<{ id: string; version: number; fields: string }>(
      'SELECT id, version, fields FROM documents WHERE collection = ?',
      collection,
    );
    return new Map(
      rows.map(({ id, version, fields }) => [id, { id, version, fields: JSON.parse(fields) as Fields }]),
    );
  }
}
