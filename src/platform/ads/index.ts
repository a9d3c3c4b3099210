import { Platform } from 'react-native';
import { chooseService } from '../chooseService';
import { ads as local } from './local';
import { phoneAds } from './phone';

export type { AdRevenue } from './contract';

const setting =
  Platform.OS === 'ios'
    ? { name: 'EXPO_PUBLIC_AD_REWARDED_IOS', isSet: !!process.env.EXPO_PUBLIC_AD_REWARDED_IOS }
    : { name: 'EXPO_PUBLIC_AD_REWARDED_ANDROID', isSet: !!process.env.EXPO_PUBLIC_AD_REWARDED_ANDROID };

export const ads = chooseService('ads', setting, () => phoneAds, local);
