import { expect, it } from 'vitest';
import { fewLines, isVisible, oneLine } from './plainText.ts';

it.each([
  ['two\nlines', 'two lines'],
  ['mia\u202Eaim\u2069', 'miaaim'],
  ['a\u0000\u0007b \u2028c ', 'ab c '],
  ['👩‍👧 토뭉이', '👩‍👧 토뭉이'],
])('makes one plain line of %j', (text, line) => expect(oneLine(text)).toBe(line));

it('lets nobody push the page away with line breaks', () => {
  expect(fewLines('hi\n\n\n\nthere\n', 8)).toBe('hi\n\nthere');
  expect(fewLines('a\nb\nc\nd\ne', 3)).toBe('a\nb\nc d e');
  expect(fewLines('\n'.repeat(199), 8)).toBe('');
});

it.each([
  ['\u3164\u2800\u200B', false],
  ['.', true],
  ['🫧', true],
])('knows whether %j can be seen', (text, answer) => expect(isVisible(text)).toBe(answer));
