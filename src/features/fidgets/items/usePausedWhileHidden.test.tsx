import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createTestScreen } from '@/ui/page/testScreen';
import { usePausedWhileHidden } from './usePausedWhileHidden';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('keeps the old value while another screen covers the tabs, and updates it afterwards', () => {
  const tabs = createTestScreen();
  const tab = createTestScreen(tabs);
  const { result, rerender } = renderHook(usePausedWhileHidden<number>, {
    initialProps: 1,
    wrapper: tab.wrapper,
  });
  const advance = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  rerender(2);
  advance(0);
  expect(result.current).toBe(2);

  // A screen that covers the tabs also covers the one tab that uses the hook: both lose the focus.
  act(() => {
    tab.setCovered(true);
    tabs.setCovered(true);
  });
  rerender(3);
  advance(60_000);
  expect(result.current).toBe(2);
  act(() => tabs.setCovered(false));
  act(() => tab.setCovered(false));
  advance(0);
  expect(result.current).toBe(3);
});
