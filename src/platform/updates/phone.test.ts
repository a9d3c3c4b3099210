import { expect, it, vi } from 'vitest';
import { isAppCovered } from '../frame/isAppCovered';
import { pauseExecution } from '../pauseExecution';
import type { UpdateStatus } from './contract';
import { createPhoneUpdates } from './phone';

const service = vi.hoisted(() => ({ check: {}, fetched: {}, restarts: 0, fails: false }));
vi.mock('expo-updates', () => ({
  checkForUpdateAsync: async () => service.check,
  async fetchUpdateAsync() {
    if (service.fails) throw new Error('no network');
    return service.fetched;
  },
  reloadAsync: async () => (service.restarts += 1),
}));

it.each([
  ['reports that there is no update', { check: {} }, 'up-to-date', 0],
  [
    'installs a new version and restarts the app',
    { check: { isAvailable: true }, fetched: { isNew: true } },
    'update-installed',
    1,
  ],
  [
    'installs a rollback and restarts the app',
    { check: { isRollBackToEmbedded: true }, fetched: { isRollBackToEmbedded: true } },
    'update-installed',
    1,
  ],
  [
    'reports an error if the download fails',
    { check: { isAvailable: true }, fails: true },
    'unknown-error',
    0,
  ],
])('%s', async (_name, state, last, restarts) => {
  vi.spyOn(console, 'warn').mockReturnValue(undefined);
  Object.assign(service, { fetched: {}, restarts: 0, fails: false }, state);
  const told: UpdateStatus[] = [];
  await createPhoneUpdates().sync((status) => told.push(status));
  expect([told[0], told.at(-1), service.restarts]).toEqual(['checking-for-update', last, restarts]);
});

it('restarts only when the player has answered the question about ads', async () => {
  Object.assign(service, {
    check: { isAvailable: true },
    fetched: { isNew: true },
    restarts: 0,
    fails: false,
  });
  isAppCovered.set(true);
  const updated = createPhoneUpdates().sync(() => undefined);
  await pauseExecution(0);
  expect(service.restarts).toBe(0);
  isAppCovered.set(false);
  await updated;
  expect(service.restarts).toBe(1);
});
