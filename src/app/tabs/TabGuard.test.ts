import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { TabGuard } from './TabGuard';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('drops a second press on an ordinary tab within 200 ms, also on another one', () => {
  const guard = new TabGuard();
  expect([guard.accepts('Item'), guard.accepts('Chats')]).toEqual([true, false]);
  vi.advanceTimersByTime(200);
  expect(guard.accepts('Chats')).toBe(true);
});

it('drops presses on the middle button until its animation has ended, and stops nothing else', () => {
  const guard = new TabGuard();
  expect([guard.accepts('NPCNavigation'), guard.accepts('Home')]).toEqual([true, true]);
  vi.advanceTimersByTime(1299);
  expect(guard.accepts('NPCNavigation')).toBe(false);
  vi.advanceTimersByTime(1);
  expect(guard.accepts('NPCNavigation')).toBe(true);
});
