import { afterEach, expect, test, vi } from 'vitest';

const zone = process.env.TZ;
afterEach(() => {
  vi.useRealTimers();
  if (zone === undefined) delete process.env.TZ;
  else process.env.TZ = zone;
});

test.each([
  ['2026-09-12T17:59:59+09:00', false],
  ['2026-09-12T18:00:00+09:00', true],
  ['2026-09-12T23:59:59+09:00', true],
  ['2026-09-13T00:00:00+09:00', false],
])(
  'at %s, it is Saturday evening in Korea: %s, whatever the time zone of the device',
  async (now, expected) => {
    vi.doMock('@/platform/live', () => ({ live: { now: () => Date.parse(now) } }));
    for (const timeZone of ['Asia/Seoul', 'America/New_York']) {
      process.env.TZ = timeZone;
      vi.resetModules();
      const { isSaturdayEvening } = await import('./isSaturdayEvening');
      expect([timeZone, isSaturdayEvening()]).toEqual([timeZone, expected]);
    }
  },
);
