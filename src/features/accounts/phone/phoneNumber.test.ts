import { expect, it } from 'vitest';
import { filterPhoneNumber, isPhoneNumberValid, normalizePhoneNumber } from './phoneNumber';

it.each<[typed: string, isValid: boolean, sent?: string]>([
  ['010-1234-5678', true, '01012345678'],
  ['01012345678', true, '01012345678'],
  ['1012345678', true, '01012345678'],
  ['010-1234-567', false],
  ['0101234567', false],
  ['10123456789', false],
  ['', false],
])('is "%s" a phone number? %s', (typed, isValid, sent) => {
  expect(isPhoneNumberValid(typed)).toBe(isValid);
  if (sent) expect(normalizePhoneNumber(typed)).toBe(sent);
});

it('removes everything but digits and dashes from typed text', () => {
  expect(filterPhoneNumber('010 1234-5678a')).toBe('0101234-5678');
});
