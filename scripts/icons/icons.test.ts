import { readFileSync } from 'node:fs';
import { expect, it } from 'vitest';
import icons from '../../src/assets/icons.json';
import { cutFont } from './cutFont.mjs';

it('icons.ttf has exactly the icons that icons.json lists', async () => {
  const font = readFileSync('src/assets/icons.ttf');
  expect(font.equals(await cutFont(Object.values(icons))), 'run `npm run icons`').toBe(true);
});
