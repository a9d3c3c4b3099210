/** How a list of owned fidgets can be sorted. The sort chooser lists the values in this order. */
export enum ItemSortBy {
  Oldest = 'Oldest',
  Newest = 'Newest',
  Rarest = 'Rarest',
  MostCommon = 'MostCommon',
  MostOwned = 'MostOwned',
}
