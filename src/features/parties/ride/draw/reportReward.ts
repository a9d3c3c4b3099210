import type { MachinePrize } from '@/api/kuji/records';
import { trackEvent } from '@/session';

const ACTION = 'Anniv4_Gacha';

/** Tells analytics what was won; tickets are known by their Korean names. */
export function reportReward({ type, name, amount }: MachinePrize) {
  if (type === 'coin') trackEvent('Earn_Pop', ACTION, undefined, amount);
  else if (type === 'cube') trackEvent('Earn_Cube', ACTION, undefined, amount);
  else if (type !== 'item') return;
  else if (name.includes('4주년')) trackEvent('Get_Anniv4_Ticket', ACTION, undefined, amount);
  else if (name.includes('만료')) trackEvent('Get_Expired_Anniv4_Ticket', ACTION, undefined, amount);
}
