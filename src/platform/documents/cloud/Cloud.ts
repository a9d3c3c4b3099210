import type { Firestore } from 'firebase/firestore';

/** The calls that the phones' library and the browser's share, name by name. */
export type CloudCalls = Pick<
  typeof import('firebase/firestore'),
  | 'collection'
  | 'doc'
  | 'documentId'
  | 'endBefore'
  | 'getDocFromServer'
  | 'getDocsFromServer'
  | 'limit'
  | 'onSnapshot'
  | 'orderBy'
  | 'query'
  | 'runTransaction'
  | 'startAfter'
  | 'Timestamp'
  | 'where'
  | 'writeBatch'
>;

export interface Cloud {
  calls: CloudCalls;
  database: Firestore;
}
