/**
 * For answers that can overtake each other on a bad line. Take a turn when you ask; what it answers then tells whether the
 * answer still counts, or whether one that was asked for later has come before it.
 */
export function createTurns() {
  let asked = 0;
  let latest = 0;
  return () => {
    const turn = (asked += 1);
    return () => {
      latest = Math.max(latest, turn);
      return turn === latest;
    };
  };
}
