import { reportQuestProgress } from '@/api/npc';
import { trackPrize, trackEvent } from '@/session';
import type { Meal } from './Feeding';

/** Tells analytics what the black hole has eaten and given, and the back end that it was fed: a daily quest asks for it. */
export function reportMeal({ fed, won }: Meal) {
  const eaten = fed.reduce((sum, { count }) => sum + count, 0);
  trackEvent('Consume_Fidget', 'Anniv4_Exchange', undefined, eaten, {
    itemIds: fed.map(({ itemId }) => itemId),
    rarityInfoIds: fed.map(({ rarityInfoId }) => rarityInfoId),
  });
  for (const reward of won) {
    const { type, amount, itemId } = reward;
    trackPrize(reward, { action: 'Kuji_Blackhole' });
    if (type === 'item') trackEvent('Get_Fidget', 'Kuji_Blackhole', undefined, amount, { itemId });
  }
  reportQuestProgress('EXCHANGE', fed.length);
}
