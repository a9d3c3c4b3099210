import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createSquishyToy } from './createSquishyToy';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('shows the pressed toy for a moment after a quick tap, but not after a long press', () => {
  const toy = createSquishyToy(/* height */ 100);
  const isPressed = () => toy.pressed.get().opacity === 1;
  const tap = (milliseconds: number) => {
    toy.press(/* hasPressedPicture */ true);
    vi.advanceTimersByTime(milliseconds);
    toy.letGo();
  };
  tap(10);
  vi.advanceTimersByTime(100);
  expect(isPressed()).toBe(true);
  // After the second of two quick taps, the pressed toy is shown as long as after the first.
  tap(10);
  vi.advanceTimersByTime(100);
  expect(isPressed()).toBe(true);
  vi.advanceTimersByTime(100);
  expect(isPressed()).toBe(false);
  tap(1000);
  vi.advanceTimersByTime(0);
  expect(isPressed()).toBe(false);
});
