/** The good on an open card, as its list has it now: so a new price is seen, and can be paid, without closing the card. */
export const currentVersionOf = <Good extends { id: number }>(good: Good, list: readonly Good[]): Good =>
  list.find(({ id }) => id === good.id) ?? good;
