import { BackHandler } from 'react-native';
import type { BackButton } from './contract';

export type { BackButton } from './contract';

export const backButton: BackButton = {
  addListener(handler) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
