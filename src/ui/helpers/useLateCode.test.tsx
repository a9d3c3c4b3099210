import { act, renderHook } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { useLateCode } from './useLateCode';

afterEach(() => void vi.useRealTimers());

it('comes though the line was cut when it was asked for, where nobody would know that it is missing', async () => {
  vi.useFakeTimers();
  vi.spyOn(console, 'log').mockReturnValue();
  const load = vi.fn().mockRejectedValueOnce(new Error('no line')).mockResolvedValue('gifts');
  const { result } = renderHook(() => useLateCode<string>(load, true));
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect(result.current).toBeUndefined();
  await act(() => vi.advanceTimersByTimeAsync(5000));
  expect(result.current).toBe('gifts');
  expect(load).toHaveBeenCalledTimes(2);
});
