/** Entries with equal points share a rank, and the next rank counts them all: 1, 1, 3. `entries` must begin with the best. */
export function addRanks<Entry>(entries: readonly Entry[], pointsOf: (entry: Entry) => number) {
  let rank = 0;
  let last: number | undefined;
  return entries.map((entry, index) => {
    const points = pointsOf(entry);
    if (points !== last) rank = index + 1;
    last = points;
    return { entry, rank };
  });
}
