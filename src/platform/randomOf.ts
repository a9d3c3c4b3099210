/** Undefined if the list is empty. */
export const randomOf = <Entry>(list: readonly Entry[]): Entry | undefined =>
  list[Math.floor(Math.random() * list.length)];
