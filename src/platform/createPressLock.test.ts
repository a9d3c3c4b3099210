import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createPressLock } from './createPressLock';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('ignores presses during the lock time, and while the action is still running', async () => {
  const press = createPressLock(300);
  const action = vi.fn();
  expect(press(action)).toBe(true);
  await vi.advanceTimersByTimeAsync(100);
  expect(press(action)).toBe(false);
  await vi.advanceTimersByTimeAsync(300);
  let finish: () => void = () => undefined;
  expect(press(() => new Promise<void>((resolve) => (finish = resolve)))).toBe(true);
  await vi.advanceTimersByTimeAsync(1000);
  expect(press(action)).toBe(false);
  finish();
  await vi.advanceTimersByTimeAsync(0);
  expect(press(action)).toBe(true);
  expect(action).toHaveBeenCalledTimes(2);
});

test('accepts presses again after an action has failed', async () => {
  const press = createPressLock(200);
  press(async () => Promise.reject(new Error('offline')));
  await vi.advanceTimersByTimeAsync(200);
  expect(press(() => undefined)).toBe(true);
});
