import { DocumentError, type DocumentErrorCode } from '../contract';

const CODES: Record<string, DocumentErrorCode> = {
  'permission-denied': 'permission-denied',
  unauthenticated: 'permission-denied',
  'not-found': 'not-found',
  'invalid-argument': 'invalid-argument',
  // Mostly an index that is missing: the message names it.
  'failed-precondition': 'invalid-argument',
  aborted: 'aborted',
  'resource-exhausted': 'resource-exhausted',
  cancelled: 'cancelled',
};

/** Turns errors of the cloud's library into `DocumentError`s; all others stay as they are. */
export function asDocumentError(error: unknown): unknown {
  if (!(error instanceof Error) || error instanceof DocumentError) return error;
  const { code } = error as { code?: unknown };
  if (typeof code !== 'string') return error;
  return new DocumentError(CODES[code.replace(/^firestore\//, '')] ?? 'unavailable', error.message);
}
