import type { NpcReward } from '@/api/npc/records';
import { coinCategory } from '@/features/fidgets/machines';
import { trackEvent, type EventCategory } from '@/session';

function categoryOf({ type, itemId }: NpcReward): EventCategory | undefined {
  if (type === 'pop') return 'Earn_Pop';
  if (type === 'cube') return 'Earn_Cube';
  return coinCategory(itemId);
}

export function reportSouvenir(souvenir: NpcReward, action: string) {
  const category = categoryOf(souvenir);
  if (category) trackEvent(category, action, '', souvenir.amount);
}
