import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { KujiAPI } from '@/api/kuji';
import { useDayPrize } from './useDayPrize';

it('calls `onRefused` when the answer contains no prize', async () => {
  vi.spyOn(KujiAPI, 'drawAttendance').mockResolvedValue({ statusCode: 200 });
  const onRefused = vi.fn();
  const { result } = renderHook(() => useDayPrize(onRefused));
  await act(() => result.current.draw());
  expect(onRefused).toHaveBeenCalledTimes(1);
});
