/** Any entry of the list; nothing of an empty one. */
export const anyOf = <Entry>(list: readonly Entry[]): Entry | undefined =>
  list[Math.floor(Math.random() * list.length)];
