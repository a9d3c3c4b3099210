import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DelayEntranceContext } from './useDelayedEntrance';
import { useHiddenUntilLoaded } from './useHiddenUntilLoaded';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/** Opens a screen whose content may load later. The screen stays hidden until `holders` is 0. */
function open(isLoaded: boolean) {
  let holders = 0;
  const entrance = {
    hold() {
      holders += 1;
      return () => void (holders -= 1);
    },
  };
  const view = renderHook((isLoaded: boolean) => useHiddenUntilLoaded(isLoaded), {
    initialProps: isLoaded,
    wrapper: ({ children }) => <DelayEntranceContext value={entrance}>{children}</DelayEntranceContext>,
  });
  return { rerender: view.rerender, holders: () => holders };
}

test('hides a screen until its content has loaded, but for less than a second', () => {
  expect(open(true).holders()).toBe(0);

  const quick = open(false);
  expect(quick.holders()).toBe(1);
  quick.rerender(true);
  expect(quick.holders()).toBe(0);

  const slow = open(false);
  act(() => void vi.advanceTimersByTime(1000));
  expect(slow.holders()).toBe(0);
});
