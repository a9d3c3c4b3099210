import { isRarerThanCommon, type ItemInfo } from '@/api/items/records';

/** What a screen reader says of a fidget: its name, then `more`, then its rarity, which is otherwise only a picture. */
export const fidgetLabel = (
  { name, rarityInfoId, rarityInfo }: Pick<ItemInfo, 'name' | 'rarityInfoId' | 'rarityInfo'>,
  ...more: readonly (string | number | false)[]
) => [name, ...more, isRarerThanCommon(rarityInfoId) && rarityInfo?.name].filter(Boolean).join(', ');
