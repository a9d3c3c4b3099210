import { ads } from '@/platform/ads';
import { device } from '@/platform/device';

const units = {
  rewarded: {
    android: process.env.EXPO_PUBLIC_AD_REWARDED_ANDROID ?? 'rewarded',
    ios: process.env.EXPO_PUBLIC_AD_REWARDED_IOS ?? 'rewarded',
  },
  interstitial: {
    android: process.env.EXPO_PUBLIC_AD_INTERSTITIAL_ANDROID ?? 'interstitial',
    ios: process.env.EXPO_PUBLIC_AD_INTERSTITIAL_IOS ?? 'interstitial',
  },
};

/** The whole app shares one ad of each kind. */
export const GoogleRewarded = ads.createAd('rewarded', units.rewarded[device.os]);
export const GoogleInterstitial = ads.createAd('interstitial', units.interstitial[device.os]);

export const loadRewardedAd = () => GoogleRewarded.load();
export const loadInterstitial = () => GoogleInterstitial.load();

/** If no ad is loaded, also starts to load one, so that the next try succeeds. */
export function isRewardedAdReady() {
  if (!GoogleRewarded.loaded) GoogleRewarded.load();
  return GoogleRewarded.loaded;
}

export function isInterstitialReady() {
  if (!GoogleInterstitial.loaded) GoogleInterstitial.load();
  return GoogleInterstitial.loaded;
}

/** Called once, when the app starts: sets up the ad network, then loads one ad of each kind. */
export async function startAds() {
  try {
    await ads.initialize();
    loadRewardedAd();
    loadInterstitial();
  } catch (error) {
    console.log('MobileAds initialization failed:', error);
  }
}
