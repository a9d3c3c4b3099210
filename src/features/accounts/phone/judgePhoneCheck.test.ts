import { expect, it } from 'vitest';
import { judgePhoneCheck } from './judgePhoneCheck';

const correctCode = (verifiedUsername: string | null) => ({
  verified: true,
  verifiedUsername,
  accessToken: 'token',
});

it.each([
  ['mia', correctCode(null), { kind: 'free' }],
  ['mia', correctCode('mia'), { kind: 'own' }],
  ['mia', correctCode('bo'), { kind: 'taken', username: 'bo' }],
  // "" is a player who is signed out.
  ['', correctCode(null), { kind: 'unknown' }],
  ['', correctCode('bo'), { kind: 'found', username: 'bo', accessToken: 'token' }],
  [
    'mia',
    { verified: false, verifiedUsername: null, error: 'TIME_EXPIRED' as const },
    { kind: 'refused', error: 'TIME_EXPIRED' },
  ],
])('for player "%s", judges %j as %j', (username, result, outcome) => {
  expect(judgePhoneCheck(result, username)).toEqual(outcome);
});
