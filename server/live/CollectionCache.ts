import { collectionOf, type Fields, idOf } from '../../src/platform/documents/protocol.ts';
import type { Database } from '../store/Database.ts';
import type { DocumentChange } from './DocumentChange.ts';
import { ForeignWrites } from './ForeignWrites.ts';

export interface CachedDocument {
  readonly id: string;
  readonly version: number;
  readonly fields: Fields;
}

const MOST_COLLECTIONS = 300;
/**
 * How many documents of a collection are read at most: the newest ones, as ids begin with the time. Rooms need no more, and
 * chats are read in pages. Reading all that a player can write in a day would keep all players waiting.
 */
const MOST_DOCUMENTS = 3_000;

/** Keeps collections in memory as last committed: reading long ones from the database would keep all players waiting. */
export class CollectionCache {
  private readonly database: Database;
  private readonly collections = new Map<string, Map<string, CachedDocument>>();
  /** Knows when another process has changed the database, which makes all kept collections out of date. */
  private readonly foreign: ForeignWrites;

  constructor(database: Database) {
    this.database = database;
    this.foreign = new ForeignWrites(database);
  }

  documentsOf(collection: string): Iterable<CachedDocument> {
    // Only the database itself knows what a running transaction has written so far.
    if (this.database.isInTransaction) return this.load(collection).values();
    if (this.foreign.happened()) this.collections.clear();
    const known = this.collections.get(collection);
    // `apply` adds every new document: a collection that has grown too long is read again, without its oldest ones.
    const documents = known && known.size < 2 * MOST_DOCUMENTS ? known : this.load(collection);
    // Moves the collection to the end of the map: the first one has then been unused for longest, and is dropped.
    this.collections.delete(collection);
    this.collections.set(collection, documents);
    const [oldest] = this.collections.keys();
    if (this.collections.size > MOST_COLLECTIONS && oldest !== undefined) this.collections.delete(oldest);
    return documents.values();
  }

  /** Drops all collections: they are read from the database again. */
  forget(): void {
    this.collections.clear();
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

  private load(collection: string): Map<string, CachedDocument> {
    const rows = this.database.all<{ id: string; version: number; fields: string }>(
      'SELECT id, version, fields FROM documents WHERE collection = ? ORDER BY id DESC LIMIT ?',
      collection,
      MOST_DOCUMENTS,
    );
    return new Map(
      rows.map(({ id, version, fields }) => [id, { id, version, fields: JSON.parse(fields) as Fields }]),
    );
  }
}
