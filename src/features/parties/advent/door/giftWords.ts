import type { AdventCalendarReward } from '@/api/adventCalendars';
import { i18n } from '@/i18n';
import { withObjectParticle } from '@/i18n/withObjectParticle';

export const pictureOfGift = ({ item, itemImagePath }: AdventCalendarReward) =>
  item ? item.imagePath : itemImagePath;

/** "You've got 3 Tumdrum!" */
export const wonWords = ({ item, amount, name }: AdventCalendarReward): string =>
  item
    ? i18n.t('AdventCalendarRewardItemMessageFidget', { amount, itemName: withObjectParticle(item.name) })
    : i18n.t('AdventCalendarRewardItemMessage', { itemName: name });

/** "Received Gift: 3 Tumdrum", behind a door that the player has opened before. */
export const takenWords = ({ item, amount, name }: AdventCalendarReward): string =>
  item
    ? i18n.t('AlReadyRewardedItemMessageFidget', { amount, itemName: item.name })
    : i18n.t('AlReadyRewardedItemMessage', { itemName: name });
