import { RouletteRewardType, RouletteType, type RouletteResult } from '@/api/users/records';
import { trackEvent } from '@/session';

const actions: Partial<Record<RouletteType, string>> = {
  [RouletteType.DEFAULT]: 'Roulette_Daily',
  [RouletteType.FLOATING]: 'Roulette_Home',
};

/** Tells analytics what was won; tickets are known by their Korean names. */
export function reportPrize(
  { rewardType, rewardAmount, rewardItemName }: RouletteResult,
  type: RouletteType,
) {
  const action = actions[type] ?? 'Roulette_Event';
  if (rewardType === RouletteRewardType.COIN) trackEvent('Earn_Pop', action, '', rewardAmount);
  else if (rewardType === RouletteRewardType.CUBE) trackEvent('Earn_Cube', action, '', rewardAmount);
  else if (rewardItemName.includes('4주년'))
    trackEvent('Get_Anniv4_Ticket', 'Roulette_Anniv4', '', rewardAmount);
  else if (rewardItemName.includes('만료'))
    trackEvent('Get_Expired_Anniv4_Ticket', 'Roulette_Anniv4', '', rewardAmount);
}
