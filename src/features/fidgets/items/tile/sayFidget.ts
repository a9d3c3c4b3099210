import { hasRarity, type ItemInfo } from '@/api/items/records';

/** What a screen reader says of a fidget, and then `more`: the badge of its rarity is only a picture. */
export const sayFidget = (
  { name, rarityInfoId, rarityInfo }: Pick<ItemInfo, 'name' | 'rarityInfoId' | 'rarityInfo'>,
  ...more: readonly (string | number | false)[]
) => [name, ...more, hasRarity(rarityInfoId) && rarityInfo?.name].filter(Boolean).join(', ');
