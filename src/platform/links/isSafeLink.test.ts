import { expect, it } from 'vitest';
import { isSafeLink } from './isSafeLink';

it.each([
  ['https://example.com/notice?id=1', true],
  ['HTTP://example.com', true],
  ['mailto:help@example.com', true],
  ['javascript:alert(1)', false],
  [' javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['intent://scan/#Intent;end', false],
  ['file:///etc/hosts', false],
  ['zumple://ChatRoom?chatRoomId=7', false],
  ['https://', false],
  ['', false],
])('%j may be opened: %s', (url, isSafe) => {
  expect(isSafeLink(url)).toBe(isSafe);
});
