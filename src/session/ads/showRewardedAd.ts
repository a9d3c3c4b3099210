import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { GoogleRewarded, isRewardedAdReady, loadRewardedAd } from './adObjects';
import { reportRewardedRevenue, type RewardedAdSite } from './reportAdRevenue';

interface RewardedAdOptions {
  site: RewardedAdSite;
  /** The ad was watched to its reward and has closed. */
  onReward: () => void;
  /** Before the ad covers the screen: pause the music here. */
  onOpen?: () => void;
  /** The ad is gone, with or without a reward. */
  onClose?: () => void;
}

/** One showing of the rewarded ad, heard and paid by nobody but the caller. */
export function showRewardedAd({ site, onReward, onOpen, onClose }: RewardedAdOptions) {
  if (!isRewardedAdReady()) {
    alert(i18n.t('TryAgainLater'));
    return;
  }
  let earned = false;
  onOpen?.();
  GoogleRewarded.show({
    earned: () => (earned = true),
    paid: (revenue) => reportRewardedRevenue(site, revenue),
    closed: () => {
      onClose?.();
      if (earned) onReward();
    },
  }).then(loadRewardedAd, () => {
    onClose?.();
    alert(i18n.t('TryAgainLater'));
  });
}
