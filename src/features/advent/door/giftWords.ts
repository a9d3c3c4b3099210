import type { AdventCalendarReward } from '@/api/adventCalendars';
import { i18n, isEndWithConsonant } from '@/i18n';

export const pictureOfGift = ({ item, itemImagePath }: AdventCalendarReward) =>
  item ? item.imagePath : itemImagePath;

/** "You've got 3 Tumdrum!" In the Korean edition a particle follows the name. */
export function wonWords({ item, amount, name }: AdventCalendarReward, regionCode: string): string {
  if (!item) return i18n.t('AdventCalendarRewardItemMessage', { itemName: name });
  const particle = regionCode === 'KR' ? (isEndWithConsonant(item.name) ? '을' : '를') : '';
  return i18n.t('AdventCalendarRewardItemMessageFidget', { amount, itemName: item.name + particle });
}

export const takenWords = ({ item, amount, name }: AdventCalendarReward): string =>
  item
    ? i18n.t('AlReadyRewardedItemMessageFidget', { amount, itemName: item.name })
    : i18n.t('AlReadyRewardedItemMessage', { itemName: name });
