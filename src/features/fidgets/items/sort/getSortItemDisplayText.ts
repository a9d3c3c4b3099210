import { i18n, type TextKey } from '@/i18n';
import { FidgetIndexItemSortBy } from './FidgetIndexItemSortBy';
import { ItemSortBy } from './ItemSortBy';

export type SortBy = ItemSortBy | FidgetIndexItemSortBy;

const texts: Record<SortBy, TextKey> = {
  [ItemSortBy.Oldest]: 'OldestSortText',
  [ItemSortBy.Newest]: 'NewestSortText',
  [ItemSortBy.Rarest]: 'RarestSortText',
  [ItemSortBy.MostCommon]: 'MostCommonSortText',
  [ItemSortBy.MostOwned]: 'MostOwnedSortText',
  [FidgetIndexItemSortBy.Owned]: 'OwnedSortText',
  [FidgetIndexItemSortBy.NotOwned]: 'NotOwnedSortText',
};

export function getSortItemDisplayText(sortBy: SortBy): string {
  const key = texts[sortBy] as TextKey | undefined;
  return key ? i18n.t(key) : '';
}
