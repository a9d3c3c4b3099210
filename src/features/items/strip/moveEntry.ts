/** The same list with one entry moved to another place. */
export function moveEntry<T>(list: readonly T[], from: number, to: number): T[] {
  const moved = [...list];
  moved.splice(to, 0, ...moved.splice(from, 1));
  return moved;
}

/** How many places an entry gives way while another is carried over it: -1, 0 or 1. */
export function findShift(index: number, from: number, to: number): number {
  if (index > from && index <= to) return -1;
  if (index < from && index >= to) return 1;
  return 0;
}
