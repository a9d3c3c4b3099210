import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { mayShowSeasonalEffect, hasSummerWave } from './seasons';

const summer = { gachaEffect: 4 };
const christmas = { gachaEffect: 8 };
const plain = { gachaEffect: 0 };
const unknown = { gachaEffect: 99 };

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const setKoreanClock = (time: string) => vi.setSystemTime(Date.parse(`${time}+09:00`));

it.each([
  ['2025-08-01T00:00:00', 'KR', false, true],
  ['2025-08-01T00:00:01', 'KR', true, true],
  ['2025-08-01T16:59:00', 'US', false, true],
  ['2025-08-10T12:00:00', '', true, true],
  ['2025-08-28T00:00:00', 'KR', true, true],
  ['2025-08-28T00:00:01', 'KR', true, false],
  ['2025-08-28T00:00:01', 'US', true, true],
  ['2025-08-28T17:00:01', 'US', true, false],
])(
  'at %s Korean time in region "%s", the summer wave has begun: %s, has not ended: %s',
  (time, region, isDue, isOn) => {
    setKoreanClock(time);
    expect(mayShowSeasonalEffect([plain, summer], region)).toBe(isDue);
    expect(hasSummerWave(summer, region)).toBe(isOn);
  },
);

it('may show effects for known seasons only, and the wave only for summer fidgets', () => {
  setKoreanClock('2025-08-10T12:00');
  expect(mayShowSeasonalEffect([plain, unknown], 'KR')).toBe(false);
  expect(mayShowSeasonalEffect([christmas], 'KR')).toBe(true);
  expect(hasSummerWave(christmas, 'KR')).toBe(false);
});
