import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createSquishyToy } from './createSquishyToy';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('shows a quick tap for a moment, and a long one no longer than the finger stays', () => {
  const toy = createSquishyToy(100);
  const isPressed = () => toy.pressed.get().opacity === 1;
  const tap = (milliseconds: number) => {
    toy.press(true);
    vi.advanceTimersByTime(milliseconds);
    toy.letGo();
  };
  tap(10);
  vi.advanceTimersByTime(100);
  expect(isPressed()).toBe(true);
  // The second of two taps is as long in sight.
  tap(10);
  vi.advanceTimersByTime(100);
  expect(isPressed()).toBe(true);
  vi.advanceTimersByTime(100);
  expect(isPressed()).toBe(false);
  tap(1000);
  vi.advanceTimersByTime(0);
  expect(isPressed()).toBe(false);
});
