import type { NpcReward } from '@/api/npc/records';
import { COIN_IDS } from '@/features/machines';
import { trackEvent, type EventCategory } from '@/session';

const isCoin = (kind: keyof typeof COIN_IDS, itemId: number | null) =>
  Object.values(COIN_IDS[kind]).some((id) => id === itemId);

function categoryOf({ type, itemId }: NpcReward): EventCategory | undefined {
  if (type === 'pop') return 'Earn_Pop';
  if (type === 'cube') return 'Earn_Cube';
  if (isCoin('NORMAL', itemId)) return 'Get_Wave_Coin';
  return isCoin('CRASHED', itemId) ? 'Get_Broken_Coin' : undefined;
}

export function reportSouvenir(souvenir: NpcReward, action: string) {
  const category = categoryOf(souvenir);
  if (category) trackEvent(category, action, '', souvenir.amount);
}
