import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createPressLock } from './createPressLock';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('ignores presses during the lock time, and while the action is still running', async () => {
  const press = createPressLock(300);
  const act = vi.fn();
  expect(press(act)).toBe(true);
  await vi.advanceTimersByTimeAsync(100);
  expect(press(act)).toBe(false);
  await vi.advanceTimersByTimeAsync(300);
  let finish: () => void = () => undefined;
  expect(press(() => new Promise<void>((resolve) => (finish = resolve)))).toBe(true);
  await vi.advanceTimersByTimeAsync(1000);
  expect(press(act)).toBe(false);
  finish();
  await vi.advanceTimersByTimeAsync(0);
  expect(press(act)).toBe(true);
  expect(act).toHaveBeenCalledTimes(2);
});

test('accepts presses again after an action has failed', async () => {
  const press = createPressLock(200);
  press(async () => Promise.reject(new Error('offline')));
  await vi.advanceTimersByTimeAsync(200);
  expect(press(() => undefined)).toBe(true);
});
