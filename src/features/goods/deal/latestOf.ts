/** The good on an open card as its list knows it by now: a new price is read there, and agreed to, without closing it. */
export const latestOf = <Good extends { id: number }>(good: Good, list: readonly Good[]): Good =>
  list.find(({ id }) => id === good.id) ?? good;
