import { setStringAsync } from 'expo-clipboard';
import type { Sharing } from './contract';

export type { Sharing } from './contract';

export const sharing: Sharing = {
  async shareText(message) {
    try {
      // Missing in most browsers on a computer.
      await navigator.share({ text: message });
      return 'shared';
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return 'dismissed';
      await setStringAsync(message);
      return 'copied';
    }
  },
};
