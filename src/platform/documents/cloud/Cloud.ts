import type { Firestore } from 'firebase/firestore';

/** The functions that the database's libraries for phones and for browsers both have, by the same names. */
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
  firestore: CloudCalls;
  database: Firestore;
}
