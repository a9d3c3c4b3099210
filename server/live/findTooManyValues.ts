import { isRecord } from '../../src/platform/documents/protocol.ts';
import { countValues } from './countValues.ts';

/**
 * How many values one commit may put into one document, at any depth: checking hundreds of thousands would delay all other
 * requests. A fidget on a trade table has thirty. Only this back end has the limit: Firestore takes more.
 */
const MOST_VALUES = 100;

/** The reason why an app's writes are too much for this back end; undefined if they are not. */
export function findTooManyValues(writes: readonly unknown[]): string | undefined {
  const sizes = new Map<unknown, number>();
  for (const write of writes) {
    if (!isRecord(write)) continue;
    const size = (sizes.get(write.path) ?? 0) + countValues(write.fields, MOST_VALUES);
    if (size > MOST_VALUES) return `a document gets up to ${MOST_VALUES} values at once`;
    sizes.set(write.path, size);
  }
  return undefined;
}
