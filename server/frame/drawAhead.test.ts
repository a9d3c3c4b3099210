import { expect, it } from 'vitest';
import { hasRecipe } from '../art/index.ts';
import { drawAhead } from './drawAhead.ts';

it('draws only pictures that have a recipe', async () => {
  const drawn: string[] = [];
  await drawAhead((path) => Promise.resolve(drawn.push(path)));
  expect(drawn.length).toBeGreaterThan(100);
  expect(drawn.filter((path) => !hasRecipe(path))).toEqual([]);
});
