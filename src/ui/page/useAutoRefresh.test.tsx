import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { comeBackToApp, createTestScreen } from './testScreen';
import { useAutoRefresh } from './useAutoRefresh';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('refreshes when the player returns to the page, when others have changed something, and at the given interval', () => {
  const refresh = vi.fn();
  let tellNews = () => {};
  const news = (listener: () => void) => {
    tellNews = listener;
    return () => {};
  };
  const screen = createTestScreen();
  const { rerender } = renderHook(({ isShown }) => useAutoRefresh(refresh, { isShown, news, every: 1000 }), {
    wrapper: screen.wrapper,
    initialProps: { isShown: true },
  });
  const countRefreshes = (what: () => void) => {
    refresh.mockClear();
    act(what);
    return refresh.mock.calls.length;
  };
  const passSecond = () => void vi.advanceTimersByTime(1000);

  expect(refresh).not.toHaveBeenCalled();
  expect([comeBackToApp, passSecond, tellNews].map(countRefreshes)).toEqual([1, 1, 1]);
  const page = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  expect(countRefreshes(passSecond)).toBe(0);
  page.mockRestore();
  screen.setCovered(true);
  expect([comeBackToApp, passSecond, tellNews].map(countRefreshes)).toEqual([0, 0, 1]);
  expect(countRefreshes(() => screen.setCovered(false))).toBe(1);
  rerender({ isShown: false });
  expect([comeBackToApp, passSecond, tellNews].map(countRefreshes)).toEqual([0, 0, 1]);
  expect(countRefreshes(() => rerender({ isShown: true }))).toBe(1);
});
