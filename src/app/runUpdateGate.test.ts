import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { UpdateStatus } from '@/platform/updates';
import { runUpdateGate } from './runUpdateGate';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** An update service whose check takes `checkMs`, and whose sync reports one status. Either can fail. */
const service = (checkMs: number, checkFails = false, syncFails = false) => ({
  checkForUpdate: () =>
    new Promise<boolean>((resolve, reject) =>
      setTimeout(() => (checkFails ? reject(new Error()) : resolve(true)), checkMs),
    ),
  sync: async (onStatus: (status: UpdateStatus) => void) => {
    if (syncFails) throw new Error();
    onStatus('downloading-package');
  },
});

// In each row: title, update service, whether this is a release build, milliseconds that pass, statuses reported by then.
it.each([
  ['a development build starts at once', service(1), false, 0, ['up-to-date']],
  ['a check that ends in time starts a sync', service(100), true, 6000, ['downloading-package']],
  ['a check that ends too late is ignored, and the app starts', service(5500), true, 6000, ['up-to-date']],
  ['after a failed check, the app does not start before the timeout', service(100, true), true, 4999, []],
  ['after a failed check, the app starts at the timeout', service(100, true), true, 5000, ['up-to-date']],
  ['after a failed sync, the app starts', service(100, false, true), true, 6000, ['unknown-error']],
])('%s', async (_, updates, isRelease, after, expected) => {
  const seen: UpdateStatus[] = [];
  runUpdateGate(updates, isRelease, (status) => seen.push(status));
  await vi.advanceTimersByTimeAsync(after);
  expect(seen).toEqual(expected);
});
