import { expect, it } from 'vitest';
import { planRun } from './rouletteRun';

const box = (...itemIds: number[]) => itemIds.map((itemId) => ({ itemId }));

it.each([
  { what: 'two fidgets', units: box(7, 8), chosen: 8, isSpeedy: false, laps: [19, 21], seconds: [5, 12] },
  {
    what: 'ten copies of one fidget',
    units: box(...Array<number>(10).fill(7)),
    chosen: 7,
    isSpeedy: false,
    laps: [4, 6],
    seconds: [5, 12],
  },
  {
    what: 'a quick run over three fidgets',
    units: box(7, 8, 9),
    chosen: 9,
    isSpeedy: true,
    laps: [8, 8],
    seconds: [2, 5],
  },
])(
  'stops on the chosen fidget after the right laps and time: $what',
  ({ units, chosen, isSpeedy, laps, seconds }) => {
    for (const chance of [0, 0.5, 0.999]) {
      const { stop, moments } = planRun(units, chosen, isSpeedy, () => chance);
      expect(units[stop]?.itemId).toBe(chosen);
      expect((moments.length - 1) % units.length).toBe(stop);
      const rounds = Math.floor((moments.length - 1) / units.length);
      expect(rounds).toBeGreaterThanOrEqual(laps[0] ?? 0);
      expect(rounds).toBeLessThanOrEqual(laps[1] ?? 0);
      const lasts = (moments.at(-1) ?? 0) / 1000;
      expect(lasts).toBeGreaterThan(seconds[0] ?? 0);
      expect(lasts).toBeLessThan((seconds[1] ?? 0) + 1);
    }
  },
);

it('plans no run when the chosen fidget is not in the box', () => {
  expect(planRun(box(7, 8), 9, /* isSpeedy */ false)).toEqual({ stop: -1, moments: [] });
});
