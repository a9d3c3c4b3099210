/** Equal points share a place, and the next place counts them all: 1, 1, 3. The list comes with the best first. */
export function rankByPoints<Entry>(entries: readonly Entry[], pointsOf: (entry: Entry) => number) {
  let rank = 0;
  let last: number | undefined;
  return entries.map((entry, index) => {
    const points = pointsOf(entry);
    if (points !== last) rank = index + 1;
    last = points;
    return { entry, rank };
  });
}
