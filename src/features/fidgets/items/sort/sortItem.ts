import { RARITY_ORDER_INDEX, type UserItemCount } from '@/api/items/records';
import { ItemSortBy } from './ItemSortBy';

type Compare = (a: UserItemCount, b: UserItemCount) => number;

const byAge: Compare = (a, b) => a.item.serialNum - b.item.serialNum;
/** A rarity that this version does not know yet counts as common. */
const rankOf = ({ item }: UserItemCount) => RARITY_ORDER_INDEX[item.rarityInfoId] ?? 6;

const orders: Record<ItemSortBy, Compare> = {
  [ItemSortBy.Oldest]: byAge,
  [ItemSortBy.Newest]: (a, b) => byAge(b, a),
  [ItemSortBy.Rarest]: (a, b) => rankOf(a) - rankOf(b) || byAge(a, b),
  [ItemSortBy.MostCommon]: (a, b) => rankOf(b) - rankOf(a) || byAge(a, b),
  [ItemSortBy.MostOwned]: (a, b) => b.count - a.count || byAge(a, b),
};

/** Reorders the list itself; an unknown order leaves it alone. */
export function sortItem(list: UserItemCount[], sortBy: ItemSortBy): void {
  const compare = orders[sortBy] as Compare | undefined;
  if (compare) list.sort(compare);
}
