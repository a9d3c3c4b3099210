import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TabPressLock } from './TabPressLock';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('ignores presses on any tab for 200 ms after a press', () => {
  const guard = new TabPressLock();
  expect([guard.accepts('Item'), guard.accepts('Chats')]).toEqual([true, false]);
  vi.advanceTimersByTime(200);
  expect(guard.accepts('Chats')).toBe(true);
});

it('ignores the middle button during its animation, but accepts other tabs', () => {
  const guard = new TabPressLock();
  expect([guard.accepts('NPCNavigation'), guard.accepts('Home')]).toEqual([true, true]);
  vi.advanceTimersByTime(1299);
  expect(guard.accepts('NPCNavigation')).toBe(false);
  vi.advanceTimersByTime(1);
  expect(guard.accepts('NPCNavigation')).toBe(true);
});
