import { expect, it } from 'vitest';
import { inOwnLanguage } from './inOwnLanguage';

it.each([
  ['https://zumple.test/cdn/stickers/1/4_ko.png', 'US', 'https://zumple.test/cdn/stickers/1/4_en.png'],
  ['/cdn/stickers/1/4_en.png', 'KR', '/cdn/stickers/1/4_ko.png'],
  ['/cdn/stickers/5/2.png', 'KR', '/cdn/stickers/5/2.png'],
])('shows %s in %s as %s', (path, regionCode, shown) => {
  expect(inOwnLanguage(path, regionCode)).toBe(shown);
});
