import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import signs from '../../src/assets/icons.json';
import { cutFont } from './cutFont.mjs';

it('the font has every sign of the list, and no other', async () => {
  const font = readFileSync('src/assets/icons.ttf');
  expect(font.equals(await cutFont(Object.values(signs))), 'run `npm run icons`').toBe(true);
});
