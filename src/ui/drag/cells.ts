/** Equal cells in rows; without `columns` they stand in one row without end. */
export interface Cells {
  width: number;
  height?: number;
  columns?: number;
}

export interface Point {
  x: number;
  y: number;
}

export function placeOf(index: number, { width, height = 0, columns = Infinity }: Cells): Point {
  return { x: (index % columns) * width, y: Math.floor(index / columns) * height };
}

/** The cell that an entry is over when it has been carried by `offset` from the cell `from`. There are `count` cells. */
export function cellUnder(from: number, offset: Point, count: number, cells: Cells): number {
  const { width, height, columns = Infinity } = cells;
  const start = placeOf(from, cells);
  const column = Math.min(columns - 1, Math.max(0, Math.round((start.x + offset.x) / width)));
  const row = height ? Math.max(0, Math.round((start.y + offset.y) / height)) : 0;
  return Math.min(count - 1, row ? row * columns + column : column);
}

/** How far the entry `index` moves aside while another one, carried from the cell `from`, is over the cell `to`. */
export function findShift(index: number, from: number, to: number, cells: Cells): Point {
  const next = index > from && index <= to ? index - 1 : index < from && index >= to ? index + 1 : index;
  const [old, place] = [placeOf(index, cells), placeOf(next, cells)];
  return { x: place.x - old.x, y: place.y - old.y };
}
