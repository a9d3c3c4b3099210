/**
 * `shapeOf(points, unit)`: which shape a stroke is; `unit` is the height of the screen. The script is a text, because phones
 * run it in a web page, and their JavaScript engine cannot turn a function back into its source.
 */
export const recogniserScript = `
const shapeOf = (points, unit) => {
  if (points.length < 2) return '';
  const first = points[0];
  const last = points[points.length - 1];
  const dx = Math.abs(last.x - first.x);
  const dy = Math.abs(last.y - first.y);
  const isCurved = points.some(({ x, y }) => Math.abs(y - first.y) > 0.02 * unit && Math.abs(x - first.x) > 0.03 * unit);
  if (isCurved) {
    const isBack = dx < 0.07 * unit && dy < 0.07 * unit;
    return isBack || points.length > 50 || crossesItself(points) ? '♥' : '^';
  }
  return dy > dx && !points.some((_, at) => isBend(points, at, 0.008 * unit)) ? 'ㅣ' : '-';
};

const crossesItself = (points) => {
  const side = (p, q, r) => Math.sign((q.y - p.y) * (r.x - q.x) - (q.x - p.x) * (r.y - q.y));
  const cross = (a, b, c, d) => side(a, b, c) !== side(a, b, d) && side(c, d, a) !== side(c, d, b);
  for (let i = 0; i + 3 < points.length; i += 1)
    for (let j = i + 2; j + 1 < points.length; j += 1)
      if (cross(points[i], points[i + 1], points[j], points[j + 1])) return true;
  return false;
};

const isBend = (points, at, shortest) => {
  const [before, here, after] = [points[at - 1], points[at], points[at + 1]];
  if (!before || !after) return false;
  const back = Math.hypot(before.x - here.x, before.y - here.y);
  const on = Math.hypot(after.x - here.x, after.y - here.y);
  if (back < shortest || on < shortest) return false;
  const along = (before.x - here.x) * (after.x - here.x) + (before.y - here.y) * (after.y - here.y);
  return (Math.acos(along / (back * on)) * 180) / Math.PI < 157;
};
`;
