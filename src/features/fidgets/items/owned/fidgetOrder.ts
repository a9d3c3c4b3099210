import type { UserItemCount } from '@/api/items/records';
import type { ItemSortBy } from '../sort/ItemSortBy';
import { sortItem } from '../sort/sortItem';

export const matches = ({ item }: UserItemCount, search: string) => item.name.toLowerCase().includes(search);

export function sortFidgets(owned: readonly UserItemCount[], sortBy: ItemSortBy): UserItemCount[] {
  const sorted = [...owned];
  sortItem(sorted, sortBy);
  return sorted;
}

/** The fidgets that a search finds, then all others, both in their order. `search` is in lower case. */
export function putMatchesFirst(sorted: readonly UserItemCount[], search: string): readonly UserItemCount[] {
  if (search === '') return sorted;
  return [
    ...sorted.filter((owned) => matches(owned, search)),
    ...sorted.filter((owned) => !matches(owned, search)),
  ];
}
