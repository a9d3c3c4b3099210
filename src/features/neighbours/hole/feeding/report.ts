import { reportQuestProgress } from '@/api/npc';
import { trackPrize, trackEvent } from '@/session';
import type { Meal } from './Feeding';

/** Reports what the black hole has eaten and given: to analytics, and for the daily quest of feeding it. */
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
