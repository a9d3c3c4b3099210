import { expect, it } from 'vitest';
import { parseTitles, withTitle } from './recentTitles';

it.each([
  [[], 'a', ['a']],
  [['a', 'b'], 'b', ['b', 'a']],
  [['a', 'b', 'c'], 'd', ['d', 'a', 'b']],
  [['a'], '', ['a']],
])('turns the remembered titles %j and the new title "%s" into %j', (before, title, after) => {
  expect(withTitle(before, title)).toEqual(after);
});

it.each([null, 'no json', '{"a":1}', '[1,null]'])('reads no titles if the device has stored %j', (text) => {
  expect(parseTitles(text)).toEqual([]);
});
