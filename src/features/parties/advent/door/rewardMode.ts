import { DoorStatus, getDoorStatus, type AdventCalendarDay } from '@/api/adventCalendars';

export enum AdventCalendarRewardMode {
  CanReward = 'CAN REWARD',
  CanRewardAfterAd = 'CAN REWARD AFTER AD',
  CanNotReward = 'CAN NOT REWARD',
}

/** Whether a door that still has its gift gives it free, for an ad, or not at all. */
export function rewardModeOf(day: AdventCalendarDay, adAvailableStatus: unknown): AdventCalendarRewardMode {
  if (getDoorStatus(day) === DoorStatus.CanRewarded) return AdventCalendarRewardMode.CanReward;
  return adAvailableStatus === true
    ? AdventCalendarRewardMode.CanRewardAfterAd
    : AdventCalendarRewardMode.CanNotReward;
}
