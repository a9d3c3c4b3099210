import { expect, test } from 'vitest';
import { isEmailAddress } from './isEmailAddress';

test.each([
  ['mia@zumple.example', true],
  ['Mia.Lee+toys@mail.zumple.example', true],
  ['"mia lee"@zumple.example', true],
  ['mia@zumple.ex', true],
  ['mia@zumple.e', false],
  ['mia@zumple', false],
  ['mia..lee@zumple.example', false],
  ['mia lee@zumple.example', false],
  ['mia@@zumple.example', false],
  ['mia@zumple.example ', false],
])('%j is an email address: %s', (text, isAddress) => {
  expect(isEmailAddress(text)).toBe(isAddress);
});
