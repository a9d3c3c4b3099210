import { live } from '../live';
import type { Documents } from './contract';
import { LiveDocuments } from './LiveDocuments';

export type * from './contract';
export { DocumentError } from './contract';
export { DOCUMENT_ID, endBefore, limit, orderBy, query, startAfter, where } from './query';
export { arrayRemove, arrayUnion, deleteField, increment, serverTimestamp } from './transforms';

export const documents: Documents = new LiveDocuments(live);
