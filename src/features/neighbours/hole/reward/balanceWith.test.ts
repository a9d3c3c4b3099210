import { expect, it } from 'vitest';
import { balanceWith } from './balanceWith';

it('adds POP and cubes to the balance, but no fidgets', () => {
  const taken = [
    { type: 'pop', amount: 300 },
    { type: 'cube', amount: 2 },
    { type: 'item', amount: 1 },
    { type: 'pop', amount: 50 },
  ] as const;
  const rewards = taken.map((one) => ({ ...one, itemId: null, name: '', imagePath: '' }));
  expect(balanceWith({ cubes: 10, pop: 1000 }, rewards)).toEqual({ cubes: 12, pop: 1350 });
});
