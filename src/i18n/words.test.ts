import { expect, test } from 'vitest';
import { isEndWithConsonant } from './isEndWithConsonant';
import { ordinal_suffix_of } from './ordinal_suffix_of';
import { pluralOf } from './pluralOf';

test.each([
  ['가', false],
  ['각', true],
  // The last Korean syllable, and the next character, which is not a syllable.
  ['\uD7A3', true],
  ['\uD7A4', false],
  ['티켓 ', false],
  ['POP', false],
  ['', false],
  [undefined, false],
])('"%s" ends in a final consonant: %s', (word, expected) => expect(isEndWithConsonant(word)).toBe(expected));

test('forms English ordinals', () => {
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 21, 101, 111, 1011, 1022];
  expect(numbers.map(ordinal_suffix_of).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 101st 111th 1011th 1022nd',
  );
});

test('forms English plurals', () => {
  const names = ['Snow Bunny', 'Hat Box', 'Donkey', 'Sea Glass', 'Sunglasses', 'POP', 'Photocard A Ver.'];
  expect(names.map(pluralOf).join()).toBe(
    'Snow Bunnies,Hat Boxes,Donkeys,Sea Glasses,Sunglasses,POP,Photocard A Ver.',
  );
});
