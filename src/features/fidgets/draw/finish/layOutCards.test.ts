import { expect, it } from 'vitest';
import { CARD, layOutCards } from './layOutCards';

const phones = [
  { width: 370, height: 694 },
  { width: 340, height: 490 },
  { width: 300, height: 330 },
];
const cases = phones.flatMap((area) => Array.from({ length: 10 }, (_, i) => ({ ...area, count: i + 1 })));

it.each(cases)('$count cards do not overlap on $width x $height', ({ count, ...area }) => {
  const { zoom, height, places } = layOutCards(count, area);
  expect(zoom).toBeGreaterThanOrEqual(1);
  expect(places).toHaveLength(count);
  for (const [index, { x, y }] of places.entries()) {
    expect(x).toBeGreaterThanOrEqual(0);
    expect(x + CARD.width * zoom).toBeLessThanOrEqual(area.width);
    expect(y + CARD.height * zoom).toBeLessThanOrEqual(height);
    for (const other of places.slice(0, index)) {
      const isBeside = Math.abs(other.x - x) >= CARD.width * zoom;
      const isBelow = Math.abs(other.y - y) >= CARD.height * zoom;
      expect(isBeside || isBelow).toBe(true);
    }
  }
});
