/** How many postcards there are for each copy. */
export const calculateCompetitionRate = (voteCount: number, numOfRelease: number): number =>
  numOfRelease === 0 ? 0 : Math.round(voteCount / numOfRelease);
