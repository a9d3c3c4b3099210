import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';
import type { Updates } from './contract';

const checkForUpdate = async () => {
  const { isAvailable, isRollBackToEmbedded } = await checkForUpdateAsync();
  return isAvailable || isRollBackToEmbedded;
};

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
      await reloadAsync();
    } catch (error) {
      console.warn('updates:', error);
      onStatus('unknown-error');
    }
  },
});
