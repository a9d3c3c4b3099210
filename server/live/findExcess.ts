import { isRecord } from '../../src/platform/documents/protocol.ts';
import { countValues } from './countValues.ts';

/**
 * What one commit may put into one document, at any depth: to look at hundreds of thousands would hold everybody else up.
 * A fidget on a trade table has thirty. The cloud takes more, and so may other back ends: apps do not ask.
 */
const MOST_VALUES = 100;

/** What is too much for this back end in writes that came from outside, or nothing. */
export function findExcess(writes: readonly unknown[]): string | undefined {
  const sizes = new Map<unknown, number>();
  for (const write of writes) {
    if (!isRecord(write)) continue;
    const size = (sizes.get(write.path) ?? 0) + countValues(write.fields, MOST_VALUES);
    if (size > MOST_VALUES) return `a document gets up to ${MOST_VALUES} values at once`;
    sizes.set(write.path, size);
  }
  return undefined;
}
