import type { Fields } from '../../src/platform/documents/protocol.ts';

export interface DocumentChange {
  path: string;
  version: number;
  before: Fields | undefined;
  after: Fields | undefined;
}
