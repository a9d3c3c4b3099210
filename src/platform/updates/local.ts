import type { Updates } from './contract';

/** The app's code comes with the app: there is never a newer one to fetch. */
export const updates: Updates = {
  checkForUpdate: async () => false,
  async sync(onStatus) {
    onStatus('checking-for-update');
    onStatus('up-to-date');
  },
};
