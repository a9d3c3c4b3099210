import { expect, it } from 'vitest';
import { canAddOne, canDraw } from './amounts';

it.each([
  { amount: 1, price: 100, coin: 99, more: false, draw: false },
  { amount: 0, price: 100, coin: 0, more: false, draw: false },
  { amount: 0, price: 100, coin: 100, more: true, draw: false },
  { amount: 2, price: 50, coin: 100, more: false, draw: true },
  { amount: 9, price: 100, coin: 1000, more: true, draw: true },
  { amount: 10, price: 100, coin: 99_999, more: false, draw: true },
])(
  'with $coin POP, $amount fidgets at $price POP can be drawn: $draw, and one more added: $more',
  ({ amount, more, draw, ...budget }) => {
    expect(canAddOne(amount, budget)).toBe(more);
    expect(canDraw(amount, budget)).toBe(draw);
  },
);
