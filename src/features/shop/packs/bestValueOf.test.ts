import { expect, it } from 'vitest';
import { bestValueOf } from './bestValueOf';

// Each pack stands here as its amount and its price. The ids count from 1.
it.each([
  ['picks the pack that gives most for its price', [100, 10, 500, 40, 1000, 90], 2],
  ['picks none if all packs give the same for their price', [100, 10, 200, 20], undefined],
  ['picks none if there is only one pack', [100, 10], undefined],
])('%s', (_, amountsAndPrices, bestId) => {
  const packs = amountsAndPrices.flatMap((amount, index) =>
    index % 2 ? [] : { id: index / 2 + 1, amount, price: amountsAndPrices[index + 1] ?? 1 },
  );
  expect(bestValueOf(packs)).toBe(bestId);
});
