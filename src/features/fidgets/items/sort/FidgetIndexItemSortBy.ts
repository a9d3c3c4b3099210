/** How a fidget book, which also lists missing fidgets, can be sorted. The sort chooser lists the values in this order. */
export enum FidgetIndexItemSortBy {
  Newest = 'Newest',
  Oldest = 'Oldest',
  Rarest = 'Rarest',
  MostCommon = 'MostCommon',
  Owned = 'Owned',
  NotOwned = 'NotOwned',
}
