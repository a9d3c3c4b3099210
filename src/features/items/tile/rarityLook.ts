import { Platform } from 'react-native';
import { RARITY_INFO_ID } from '@/api/items/records';

/** How far the rim of a rarity stands out around a tile, both sides together. Android rounds half points away. */
export const RIM = { width: Platform.OS === 'android' ? 4.5 : 4, height: 4 };

export const hasRarity = (id: RARITY_INFO_ID) => id !== RARITY_INFO_ID.COMMON;

/** These two write their name out on the badge; the others carry one letter. */
export const hasLongBadge = (id: RARITY_INFO_ID) =>
  id === RARITY_INFO_ID.LIMITED || id === RARITY_INFO_ID.FAIRY;
