/** How many postcards players have sent for each copy of a prize. */
export const calculateCompetitionRate = (voteCount: number, numOfRelease: number): number =>
  numOfRelease === 0 ? 0 : Math.round(voteCount / numOfRelease);
