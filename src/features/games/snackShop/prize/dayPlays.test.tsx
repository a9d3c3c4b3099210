import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { KujiAPI } from '@/api/kuji';
import { askDayPlays, openNextPlay } from './dayPlays';
import { useDayPrize } from './useDayPrize';

it('keeps the play for which the player has watched an ad until it is used, even after the app restarts', async () => {
  const counted = { statusCode: 200, howManyTimeWatchAd: 1, watchAdLimit: 6 };
  vi.spyOn(KujiAPI, 'getAttendanceCountV2').mockResolvedValue(counted as never);
  vi.spyOn(KujiAPI, 'drawAttendance').mockResolvedValue({ statusCode: 200, drawResult: {} } as never);
  const plays = await askDayPlays();
  openNextPlay(plays);
  expect([plays.isOpen, (await askDayPlays()).isOpen]).toEqual([false, true]);
  vi.resetModules();
  const restarted = await import('./dayPlays');
  const { KujiAPI: api } = await import('@/api/kuji');
  vi.spyOn(api, 'getAttendanceCountV2').mockResolvedValue(counted as never);
  expect((await restarted.askDayPlays()).isOpen).toBe(true);

  const { result } = renderHook(() => useDayPrize(() => {}));
  await act(() => result.current.draw());
  // `counted` still says one play, as the back end may tomorrow: the ad that was used must not open a second play then.
  expect((await askDayPlays()).isOpen).toBe(false);
  vi.restoreAllMocks();
});
