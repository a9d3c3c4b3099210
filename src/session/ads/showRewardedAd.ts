import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { GoogleRewarded, isRewardedAdReady, loadRewardedAd } from './adObjects';
import { adOnScreen } from './adOnScreen';
import { reportRewardedRevenue, type RewardedAdSite } from './reportAdRevenue';

interface RewardedAdOptions {
  site: RewardedAdSite;
  /** Called after `onClose` if the player has watched enough of the ad to earn the reward. */
  onReward: () => void;
  /** Called when the ad has closed or failed, with or without a reward. */
  onClose?: () => void;
}

/** Shows a rewarded ad. The caller has to give the reward, in `onReward`. Music pauses automatically. */
export function showRewardedAd({ site, onReward, onClose }: RewardedAdOptions) {
  // Pressed a second time before the ad has appeared.
  if (adOnScreen.get()) return;
  if (!isRewardedAdReady()) {
    alert(i18n.t('TryAgainLater'));
    return;
  }
  let earned = false;
  adOnScreen.set(true);
  const leave = () => {
    adOnScreen.set(false);
    onClose?.();
  };
  GoogleRewarded.show({
    earned: () => (earned = true),
    paid: (revenue) => reportRewardedRevenue(site, revenue),
    closed: () => {
      leave();
      if (earned) onReward();
    },
  })
    .catch(() => {
      leave();
      alert(i18n.t('TryAgainLater'));
    })
    .finally(loadRewardedAd);
}
