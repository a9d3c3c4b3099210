/** The orders of a fidget book, as the sort chooser shows them. */
export enum FidgetIndexItemSortBy {
  Newest = 'Newest',
  Oldest = 'Oldest',
  Rarest = 'Rarest',
  MostCommon = 'MostCommon',
  Owned = 'Owned',
  NotOwned = 'NotOwned',
}
