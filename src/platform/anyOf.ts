/** A random entry of the list; undefined if it is empty. */
export const anyOf = <Entry>(list: readonly Entry[]): Entry | undefined =>
  list[Math.floor(Math.random() * list.length)];
