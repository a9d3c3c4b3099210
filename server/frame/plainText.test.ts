import { expect, it } from 'vitest';
import { limitLines, isVisible, oneLine } from './plainText.ts';

it.each([
  ['two\nlines', 'two lines'],
  ['mia\u202Eaim\u2069', 'miaaim'],
  ['a\u0000\u0007b \u2028c ', 'ab c '],
  ['👩‍👧 토뭉이', '👩‍👧 토뭉이'],
])('turns %j into one plain line', (text, line) => expect(oneLine(text)).toBe(line));

it('leaves at most one empty line in a row, and no more lines than allowed', () => {
  expect(limitLines('hi\n\n\n\nthere\n', 8)).toBe('hi\n\nthere');
  expect(limitLines('a\nb\nc\nd\ne', 3)).toBe('a\nb\nc d e');
  expect(limitLines('\n'.repeat(199), 8)).toBe('');
});

it.each([
  ['\u3164\u2800\u200B', false],
  ['.', true],
  ['🫧', true],
])('%j is visible: %s', (text, answer) => expect(isVisible(text)).toBe(answer));
