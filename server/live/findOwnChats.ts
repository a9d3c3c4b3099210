import type { Fields, StoredQuery } from '../../src/platform/documents/protocol.ts';
import type { Database } from '../store/Database.ts';
import type { CachedDocument } from './CollectionCache.ts';

const MEMBERS = 'chatRoomUserUids';
const [one, other] = [0, 1].map((at) => `json_extract(fields, '$.${MEMBERS}[${at}]')`);
const IS_ROOM = `collection = 'chatRoom'`;

export const ownChatsIndex = `CREATE INDEX documents_by_chat_member ON documents (${one}) WHERE ${IS_ROOM};
  CREATE INDEX documents_by_other_chat_member ON documents (${other}) WHERE ${IS_ROOM};`;

/**
 * Runs a query for one player's chats through the indexes: reading the chats of all players would delay every request.
 * Returns undefined for any other query.
 */
export function findOwnChats(
  database: Database,
  { collection, where }: StoredQuery,
): CachedDocument[] | undefined {
  const member = where.find(
    ({ field, operator }) => field === MEMBERS && operator === 'array-contains',
  )?.value;
  if (collection !== 'chatRoom' || typeof member !== 'number') return undefined;
  const rows = database.all<{ id: string; version: number; fields: string }>(
    `SELECT id, version, fields FROM documents WHERE ${IS_ROOM} AND ${one} = ?1
     UNION SELECT id, version, fields FROM documents WHERE ${IS_ROOM} AND ${other} = ?1`,
    member,
  );
  return rows.map((row) => ({ ...row, fields: JSON.parse(row.fields) as Fields }));
}
