import { expect, test } from 'vitest';
import { RARITY_INFO_ID, type ItemInfo } from '@/api/items/records';
import { describeExpiry, findRemainingTime } from './expiry';
import { formatServerDate } from './formatServerDate';

const limited = (expiredAt: string | null, rarityInfoId = RARITY_INFO_ID.LIMITED) =>
  ({ expiredAt, rarityInfoId }) as ItemInfo;
const now = Date.parse('2024-03-31T12:00:00+09:00');
const HOUR = 3_600_000;

test.each([
  ['ends tonight', limited('2024-04-01 00:00:00'), 12 * HOUR],
  ['is over', limited('2024-03-31 11:59:59'), 0],
  ['never ends', limited('2033-01-30 00:00:00'), 0],
  ['has no date', limited('0000-00-00 00:00:00'), 0],
  ['has nothing', limited(null), 0],
  ['is not limited', limited('2024-04-01 00:00:00', RARITY_INFO_ID.FAIRY), 0],
])('a fidget that %s', (_, item, expected) => expect(findRemainingTime(item, now)).toBe(expected));

test.each([
  [3 * HOUR + 307_900, 'KR', '3시간 5분 07초 후'],
  [3 * HOUR + 307_900, 'US', '3H 5M 07S'],
  [24 * HOUR - 1, 'US', '23H 59M 59S'],
  [24 * HOUR, 'KR', '2024년 03월 31일'],
  [24 * HOUR, 'US', 'Mar 31, 2024'],
])('%d ms before the end in %s', (remaining, regionCode, expected) =>
  expect(describeExpiry('2024-04-01 00:00:00', remaining, regionCode)).toBe(expected),
);

test('a release date is the one of the reader', () => {
  expect(formatServerDate('2024-03-05 08:00:00', 'KR')).toBe('2024년 03월 05일');
  expect(formatServerDate('2024-03-05 08:00:00', 'US')).toBe('Mar 04, 2024');
});
