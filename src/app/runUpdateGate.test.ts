import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { UpdateStatus } from '@/platform/updates';
import { runUpdateGate } from './runUpdateGate';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** A service whose check takes so long, or fails, and whose sync reports one status. */
const service = (checkMs: number, fails = false, syncFails = false) => ({
  checkForUpdate: () =>
    new Promise<boolean>((resolve, reject) =>
      setTimeout(() => (fails ? reject(new Error()) : resolve(true)), checkMs),
    ),
  sync: async (onStatus: (status: UpdateStatus) => void) => {
    if (syncFails) throw new Error();
    onStatus('downloading-package');
  },
});

it.each([
  ['a development build goes on at once', service(1), false, 0, ['up-to-date']],
  ['an answer in time starts a sync', service(100), true, 6000, ['downloading-package']],
  ['a slow answer is ignored', service(5500), true, 6000, ['up-to-date']],
  ['a failed check waits for the timer', service(100, true), true, 4999, []],
  ['a failed check lets the player in', service(100, true), true, 5000, ['up-to-date']],
  ['a failed sync lets the player in', service(100, false, true), true, 6000, ['unknown-error']],
])('%s', async (_, updates, isRelease, after, expected) => {
  const seen: UpdateStatus[] = [];
  runUpdateGate(updates, isRelease, (status) => seen.push(status));
  await vi.advanceTimersByTimeAsync(after);
  expect(seen).toEqual(expected);
});
