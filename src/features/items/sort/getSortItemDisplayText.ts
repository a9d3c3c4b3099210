import { i18n, type TextKey } from '@/i18n';
import { ItemSortBy } from './ItemSortBy';

const texts: Record<ItemSortBy, TextKey> = {
  [ItemSortBy.Oldest]: 'OldestSortText',
  [ItemSortBy.Newest]: 'NewestSortText',
  [ItemSortBy.Rarest]: 'RarestSortText',
  [ItemSortBy.MostCommon]: 'MostCommonSortText',
  [ItemSortBy.MostOwned]: 'MostOwnedSortText',
};

export function getSortItemDisplayText(sortBy: ItemSortBy): string {
  const key = texts[sortBy] as TextKey | undefined;
  return key ? i18n.t(key) : '';
}
