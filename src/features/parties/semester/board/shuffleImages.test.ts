import { expect, it } from 'vitest';
import { shuffleImages } from './shuffleImages';

it('shuffles all tickets, and puts none of them beside the plate', () => {
  const tickets = Array.from({ length: 8 }, (_, i) => ({ id: i + 1, x: 0, y: 0, deg: 0 }));
  const before = structuredClone(tickets);
  const tops = new Set<number | undefined>();
  for (let time = 0; time < 400; time += 1) {
    // The tickets lie in a row and in a column by turns.
    const pile = shuffleImages(tickets, { width: 390, isRow: time % 2 === 0 });
    expect(new Set(pile.map(({ id }) => id)).size).toBe(tickets.length);
    // Tickets lie at most 0.27 of the width from the plate's middle.
    for (const { x, y } of pile) expect(Math.max(Math.abs(x), Math.abs(y))).toBeLessThan(106);
    tops.add(pile.at(-1)?.id);
  }
  expect(tops.size).toBe(8);
  expect(tickets).toEqual(before);
});
