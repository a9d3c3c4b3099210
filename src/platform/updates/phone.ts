import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';
import { isAppCovered } from '../frame/isAppCovered';
import { pauseExecution } from '../pauseExecution';
import type { Updates } from './contract';

const checkForUpdate = async () => {
  const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
  return isAvailable || isRollBackToEmbedded;
};

/** How long a restart waits for the player's answer, in case the ad network never reports it. */
const LONGEST_ANSWER_MS = 60_000;

/** Resolves when the question about ads is answered, or not open at all. */
const consentAnswered = () =>
  new Promise<void>((resolve) => {
    if (!isAppCovered.get()) return resolve();
    const stop = isAppCovered.subscribe(() => {
      if (isAppCovered.get()) return;
      stop();
      resolve();
    });
  });

export const createPhoneUpdates = (): Updates => ({
  checkForUpdate,
  async sync(onStatus) {
    onStatus('checking-for-update');
    try {
      if (!(await checkForUpdate())) return onStatus('up-to-date');
      onStatus('downloading-package');
      const { isNew, isRollBackToEmbedded } = await fetchUpdateAsync();
      if (!isNew && !isRollBackToEmbedded) return onStatus('up-to-date');
      onStatus('installing-update');
      onStatus('update-installed');
      // If the app restarted while the question about ads is open, the same question would open again above it.
      await Promise.race([consentAnswered(), pauseExecution(LONGEST_ANSWER_MS)]);
      await reloadAsync();
    } catch (error) {
      console.warn('updates:', error);
      onStatus('unknown-error');
    }
  },
});
