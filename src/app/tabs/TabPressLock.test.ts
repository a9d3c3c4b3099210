import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TabPressLock } from './TabPressLock';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('ignores presses on all tabs but the middle one for 200 ms after one of them was pressed', () => {
  const lock = new TabPressLock();
  expect([lock.accepts('Item'), lock.accepts('Chats')]).toEqual([true, false]);
  vi.advanceTimersByTime(200);
  expect(lock.accepts('Chats')).toBe(true);
});

it('ignores further presses on the middle tab during its animation, but accepts other tabs', () => {
  const lock = new TabPressLock();
  expect([lock.accepts('NPCNavigation'), lock.accepts('Home')]).toEqual([true, true]);
  vi.advanceTimersByTime(1299);
  expect(lock.accepts('NPCNavigation')).toBe(false);
  vi.advanceTimersByTime(1);
  expect(lock.accepts('NPCNavigation')).toBe(true);
});
