import { DoorStatus, getDoorStatus, type AdventCalendarDay } from '@/api/adventCalendars';

export enum AdventCalendarRewardMode {
  CanReward = 'CAN REWARD',
  CanRewardAfterAd = 'CAN REWARD AFTER AD',
  CanNotReward = 'CAN NOT REWARD',
}

/** Today's door is free. A missed door opens after an ad, if `adAvailableStatus` says that one more may be opened today. */
export function rewardModeOf(day: AdventCalendarDay, adAvailableStatus: unknown): AdventCalendarRewardMode {
  if (getDoorStatus(day) === DoorStatus.CanRewarded) return AdventCalendarRewardMode.CanReward;
  return adAvailableStatus === true
    ? AdventCalendarRewardMode.CanRewardAfterAd
    : AdventCalendarRewardMode.CanNotReward;
}
