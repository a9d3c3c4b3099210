import { expect, test } from 'vitest';
import { isEmailAddress, trimEmailAddress } from './isEmailAddress';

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

test.each([
  ['mia@zumple.example ', 'mia@zumple.example'],
  // The beginning of "mia lee"@zumple.example.
  ['"mia ', '"mia '],
])('of the typed text %j, the field keeps %j', (typed, kept) => {
  expect(trimEmailAddress(typed)).toBe(kept);
});
