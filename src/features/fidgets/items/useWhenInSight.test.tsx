import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createTestScreen } from '@/ui/page/testScreen';
import { useWhenInSight } from './useWhenInSight';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('keeps what a covered tab shows until the tabs are back', () => {
  const tabs = createTestScreen();
  const tab = createTestScreen(tabs);
  const { result, rerender } = renderHook(useWhenInSight<number>, { initialProps: 1, wrapper: tab.wrapper });
  const passes = (ms: number) => act(() => void vi.advanceTimersByTime(ms));
  rerender(2);
  passes(0);
  expect(result.current).toBe(2);

  act(() => {
    tab.cover(true);
    tabs.cover(true);
  });
  rerender(3);
  passes(60_000);
  expect(result.current).toBe(2);
  act(() => tabs.cover(false));
  act(() => tab.cover(false));
  passes(0);
  expect(result.current).toBe(3);
});
