/** A card with its rarity frame, in points, before it is enlarged. */
export const CARD = { width: 84, height: 99 };
const GAP = 10;

interface Area {
  width: number;
  height: number;
}

export interface CardLayout {
  /** How much larger than its own size every card is drawn. */
  zoom: number;
  height: number;
  /** The upper left corner of each card within the layout. */
  places: readonly { x: number; y: number }[];
}

/**
 * Lays out the cards in centred rows, as large as the area allows, but never smaller than `CARD`: the rows may then be higher
 * than the area.
 */
export function layOutCards(count: number, area: Area): CardLayout {
  const cell = { width: CARD.width + GAP, height: CARD.height + GAP };
  const largest = count === 1 ? 2.4 : 1.9;
  const zoomOf = (columns: number) =>
    Math.min(
      largest,
      area.width / (columns * cell.width),
      area.height / (Math.ceil(count / columns) * cell.height),
    );
  let columns = 1;
  for (let more = 2; more <= Math.min(count, 5); more += 1)
    if (zoomOf(more) >= zoomOf(columns)) columns = more;

  const zoom = Math.max(1, zoomOf(columns));
  columns = Math.min(columns, Math.max(1, Math.floor(area.width / (cell.width * zoom))));
  const rows = Math.ceil(count / columns);
  const places = Array.from({ length: count }, (_, index) => {
    const row = Math.floor(index / columns);
    const inRow = row === rows - 1 ? count - row * columns : columns;
    const left = (area.width - inRow * cell.width * zoom) / 2;
    return {
      x: left + ((index % columns) * cell.width + GAP / 2) * zoom,
      y: (row * cell.height + GAP / 2) * zoom,
    };
  });
  return { zoom, height: rows * cell.height * zoom, places };
}
