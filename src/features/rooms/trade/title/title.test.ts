import { expect, it } from 'vitest';
import { parseTitles, withTitle } from './recentTitles';

it.each([
  [[], 'a', ['a']],
  [['a', 'b'], 'b', ['b', 'a']],
  [['a', 'b', 'c'], 'd', ['d', 'a', 'b']],
  [['a'], '', ['a']],
])('%j and then "%s" are remembered as %j', (before, title, after) => {
  expect(withTitle(before, title)).toEqual(after);
});

it.each([null, 'no json', '{"a":1}', '[1,null]'])('remembers nothing when the device holds %j', (text) => {
  expect(parseTitles(text)).toEqual([]);
});
