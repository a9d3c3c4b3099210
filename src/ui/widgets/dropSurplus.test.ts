import { expect, it } from 'vitest';
import { dropSurplus } from './dropSurplus';

it.each([
  ['fits', '나비', '나빗', '나빗'],
  ['is typed at the end', '나비야', '나비야ㅇ', '나비야'],
  ['begins a vowel', '나달ㅇ', '나달ㅇ·', '나달ㅇ·'],
  ['completes it', '나달ㅇ·', '나달어', '나달어'],
  ['is a dot', '나비야', '나비야·', '나비야'],
  ['is typed in the middle', '나비야', '나ㅇ비야', '나비야'],
  ['repeats the letters beside it', 'aaa', 'aaaa', 'aaa'],
  ['is an emoji', 'ab', 'ab🐻', 'ab'],
  ['is an emoji in the middle', 'ab', 'a🐻b', 'ab'],
  ['is a flag', 'ab', 'ab🇰🇷', 'ab'],
  ['is a heart', 'ab', 'ab❤️', 'ab'],
  ['is a key with a number', 'ab', 'ab1️⃣', 'ab'],
  ['is a family', 'ab', 'ab👨‍👩‍👧', 'ab'],
  ['ends with an emoji', '', 'ab🐻', 'ab'],
  ['only shortens a longer text', 'abcdef', 'abcde', 'abcde'],
  ['replaces everything', 'abc', 'defg', 'def'],
])('keeps 3 characters if what %s', (_, before, typed, kept) => {
  expect(dropSurplus(before, typed, 3)).toBe(kept);
});
