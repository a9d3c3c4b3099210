import { act, renderHook } from '@testing-library/react';
import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { useAfterCorrection } from './useAfterCorrection';
import { useAsync } from './useAsync';
import { useDebounce } from './useDebounce';
import { useStyle } from './useStyle';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const settle = () => act(() => vi.advanceTimersByTimeAsync(0));

test('useAsync calls the clean-up of each finished run once', async () => {
  const cleanUp = vi.fn();
  const run = async (id: number) => () => cleanUp(id);
  const view = renderHook(({ id }) => useAsync(() => run(id), [id]), { initialProps: { id: 1 } });
  await settle();
  view.rerender({ id: 2 });
  await settle();
  expect(cleanUp.mock.calls).toEqual([[1]]);
  view.unmount();
  expect(cleanUp.mock.calls).toEqual([[1], [2]]);
});

test('useAsync ignores a run that ends after unmounting, and keeps an error until it is cleared', async () => {
  const cleanUp = vi.fn();
  renderHook(() => useAsync(async () => cleanUp)).unmount();
  await settle();
  expect(cleanUp).not.toHaveBeenCalled();

  const failure = new Error('offline');
  const view = renderHook(() => useAsync(async () => Promise.reject(failure)));
  await settle();
  expect(view.result.current[0]).toBe(failure);
  act(() => view.result.current[1]());
  expect(view.result.current[0]).toBeUndefined();
});

test('useDebounce returns a value only after it has stayed unchanged for the delay', async () => {
  const view = renderHook(({ value }) => useDebounce({ value, delay: 300 }), { initialProps: { value: '' } });
  for (const value of ['m', 'mi', 'mia']) {
    view.rerender({ value });
    await act(() => vi.advanceTimersByTimeAsync(200));
    expect(view.result.current).toBe('');
  }
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect(view.result.current).toBe('mia');
});

test('useStyle keeps the first style until a dependency changes', () => {
  const view = renderHook(({ top, keyboard }) => useStyle({ top }, [keyboard]), {
    initialProps: { top: 1, keyboard: 0 },
  });
  view.rerender({ top: 2, keyboard: 0 });
  expect(view.result.current).toEqual({ top: 1 });
  view.rerender({ top: 3, keyboard: 200 });
  expect(view.result.current).toEqual({ top: 3 });
});

test('useAfterCorrection sends the word that an iPhone corrects after the press', () => {
  const { OS } = Platform;
  Object.assign(Platform, { OS: 'ios' });
  const send = vi.fn();
  const view = renderHook(({ text }) => useAfterCorrection(() => send(text)), {
    initialProps: { text: 'teh' },
  });
  view.result.current();
  view.rerender({ text: 'the' });
  vi.runAllTimers();
  Object.assign(Platform, { OS });
  expect(send.mock.calls).toEqual([['the']]);
});
