import { accepted } from '@/api/accepted';
import { NpcAPI } from '@/api/npc';
import { UserOfflineRewardStatus, type OfflineRewardState } from '@/api/npc/records';
import { shiftToLocalTime } from '@/i18n/time';
import { setTripState } from '../auth';

/** A trip is claimable once it has ended by the server's clock. */
export function isTripClaimable({ serverTime, userOfflineRewardInfo: trip }: OfflineRewardState) {
  if (!trip || trip.status !== UserOfflineRewardStatus.ONGOING || !serverTime || !trip.endedAt) return false;
  return shiftToLocalTime(trip.endedAt).valueOf() <= shiftToLocalTime(serverTime).valueOf();
}

/** Asks where the player's bubble is. The next screen that shows it begins with this answer. */
export async function findTrip(): Promise<OfflineRewardState> {
  const state = await accepted(NpcAPI.checkOfflineReward());
  setTripState(state);
  return state;
}

/** Asks the back end whether a trip's reward waits; a failure counts as no. */
export async function askForTrip() {
  try {
    return isTripClaimable(await findTrip());
  } catch {
    return false;
  }
}
