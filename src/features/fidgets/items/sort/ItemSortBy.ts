/** The orders of a list of owned fidgets, as the sort chooser shows them. */
export enum ItemSortBy {
  Oldest = 'Oldest',
  Newest = 'Newest',
  Rarest = 'Rarest',
  MostCommon = 'MostCommon',
  MostOwned = 'MostOwned',
}
