export {
  isInterstitialReady,
  isRewardedAdReady,
  loadInterstitial,
  loadRewardedAd,
  startAds,
} from './adObjects';
export type { InterstitialSite, RewardedAdSite } from './reportAdRevenue';
export { showInterstitial } from './showInterstitial';
export { showRewardedAd } from './showRewardedAd';
