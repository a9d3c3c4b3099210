import { expect, it } from 'vitest';
import { judgePhoneCheck } from './judgePhoneCheck';

const right = (verifiedUsername: string | null) => ({
  verified: true,
  verifiedUsername,
  accessToken: 'token',
});

it.each([
  ['mia', right(null), { kind: 'free' }],
  ['mia', right('mia'), { kind: 'own' }],
  ['mia', right('bo'), { kind: 'taken', username: 'bo' }],
  ['', right(null), { kind: 'unknown' }],
  ['', right('bo'), { kind: 'found', username: 'bo', accessToken: 'token' }],
  [
    'mia',
    { verified: false, verifiedUsername: null, error: 'TIME_EXPIRED' as const },
    { kind: 'refused', error: 'TIME_EXPIRED' },
  ],
])('player "%s": %o', (username, result, outcome) => {
  expect(judgePhoneCheck(result, username)).toEqual(outcome);
});
