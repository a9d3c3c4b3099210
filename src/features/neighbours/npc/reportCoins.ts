import { coinCategory } from '@/features/fidgets/machines';
import { trackEvent } from '@/session';

/** Tells analytics when a reward was coins for the capsule machines. */
export function reportCoins(
  { itemId, amount }: { itemId: number | null; amount: number },
  action: 'Secret_Code' | 'Quest_Complete',
) {
  const category = coinCategory(itemId);
  if (category) trackEvent(category, action, '', amount);
}
