import { NpcAPI } from '@/api/npc';
import { UserOfflineRewardStatus, type OfflineRewardState } from '@/api/npc/records';
import { shiftToLocalTime } from '@/i18n/time';

/** A trip is claimable once it has ended by the server's clock. */
export function isTripClaimable({ serverTime, userOfflineRewardInfo: trip }: OfflineRewardState) {
  if (!trip || trip.status !== UserOfflineRewardStatus.ONGOING || !serverTime || !trip.endedAt) return false;
  return shiftToLocalTime(trip.endedAt).valueOf() <= shiftToLocalTime(serverTime).valueOf();
}

/** Asks the back end whether a trip's reward waits; a failure counts as no. */
export async function askForTrip() {
  try {
    return isTripClaimable(await NpcAPI.checkOfflineReward());
  } catch {
    return false;
  }
}
