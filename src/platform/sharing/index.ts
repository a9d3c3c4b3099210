import { Share } from 'react-native';
import type { Sharing } from './contract';

export type { Sharing } from './contract';

export const sharing: Sharing = {
  async shareText(message) {
    const { action } = await Share.share({ message });
    return action === Share.dismissedAction ? 'dismissed' : 'shared';
  },
};
