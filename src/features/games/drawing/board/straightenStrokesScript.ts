/**
 * `levelled(points, unit)` makes a straight stroke exactly horizontal or vertical if it nearly is: the recogniser would take
 * a slanting one for a roof (^). Other strokes stay as they are. The board draws the result.
 * `unit` is the height of the screen.
 */
export const straightenStrokesScript = `
const levelled = (points, unit) => {
  const first = points[0];
  const last = points[points.length - 1];
  const [dx, dy] = [last.x - first.x, last.y - first.y];
  const length = Math.hypot(dx, dy);
  if (length < 0.03 * unit) return points;
  const isStraight = points.every(({ x, y }) => Math.abs((x - first.x) * dy - (y - first.y) * dx) < 0.025 * unit * length);
  if (!isStraight) return points;
  if (Math.abs(dy) < 0.36 * Math.abs(dx)) return points.map(({ x }) => ({ x, y: first.y }));
  if (Math.abs(dx) < 0.36 * Math.abs(dy)) return points.map(({ y }) => ({ x: first.x, y }));
  return points;
};
`;
