import { expect, test } from 'vitest';
import { fitName } from './fitName';

test('short names keep their size, long ones shrink as far as they can be read', () => {
  const sizes = [
    'Otter',
    'Cotton Ewe',
    'Butterchick',
    '말랑말랑 꿀꿀이',
    'A name without any end at all',
  ].map((name) => fitName(name, 61, { largest: 12 }));
  expect(sizes[0]).toBe(12);
  expect(sizes.toSorted((a, b) => b - a)).toEqual(sizes);
  expect(sizes.at(-1)).toBe(8);
});
