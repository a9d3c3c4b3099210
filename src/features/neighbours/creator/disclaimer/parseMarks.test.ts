import { expect, it } from 'vitest';
import { parseMarks } from './parseMarks';

it.each([
  ['plain <a>text</a>', ['plain <a>text</a>']],
  ['<b>Hi</b>, <i>you</i> <u>there</u>', ['b:Hi', ', ', 'i:you', ' ', 'u:there']],
  ['<b>one</b><b>two</b>', ['b:one', 'b:two']],
  // Marks do not nest: the italic ones stay as they were typed.
  ['<i>over <b>bold</b> ends</i>', ['<i>over ', 'b:bold', ' ends</i>']],
  ['<b>two\nlines</b>', ['<b>two\nlines</b>']],
  ['', []],
])('splits "%s" into plain and marked pieces', (text, expected) => {
  const pieces = parseMarks(text).map((piece) => (piece.mark ? `${piece.mark}:${piece.text}` : piece.text));
  expect(pieces).toEqual(expected);
});
