import { expect, it } from 'vitest';
import { bestValueOf } from './bestValueOf';

it.each([
  ['picks the pack that gives most for its price', [100, 10, 500, 40, 1000, 90], 2],
  ['picks none if all packs give the same for their price', [100, 10, 200, 20], undefined],
  ['picks none if there is only one pack', [100, 10], undefined],
])('%s', (_, numbers, best) => {
  const packs = numbers.flatMap((amount, at) =>
    at % 2 ? [] : { id: at / 2 + 1, amount, price: numbers[at + 1] ?? 1 },
  );
  expect(bestValueOf(packs)).toBe(best);
});
