import { expect, test } from 'vitest';
import { fitName } from './fitName';

test('keeps short names at full size, and shrinks long ones down to the smallest readable size', () => {
  const space = 61;
  const sizes = [
    'Otter',
    'Cotton Ewe',
    'Butterchick',
    '말랑말랑 꿀꿀이',
    'A name without any end at all',
  ].map((name) => fitName(name, space, { largest: 12 }));
  expect(sizes[0]).toBe(12);
  expect(sizes.toSorted((a, b) => b - a)).toEqual(sizes);
  expect(sizes.at(-1)).toBe(8);
});
