import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { holdNotices, showReminder } from './notices';
import { showToast, shownToast } from './toasts';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  // The queue outlives a test: it has to come to rest.
  vi.runAllTimers();
  vi.useRealTimers();
});

const shown = () => shownToast.get()?.title;

it('shows notices one at a time, each in its turn', () => {
  for (const message of ['one', 'two', 'three']) showReminder({ message });
  expect(shown()).toBe('one');
  vi.advanceTimersByTime(4000);
  expect(shown()).toBeUndefined();
  vi.advanceTimersByTime(200);
  expect(shown()).toBe('two');
  vi.advanceTimersByTime(4200);
  expect(shown()).toBe('three');
  // The queue is idle only after the turn that finds it empty.
  showReminder({ message: 'four' });
  expect(shown()).toBe('three');
  vi.advanceTimersByTime(4200);
  expect(shown()).toBe('four');
});

it('lets a message from a friend be read before a notice takes its place', () => {
  showToast({ title: 'friend request', body: '', imageUrl: '', topOffset: 30 });
  showReminder({ message: 'quest done' });
  vi.advanceTimersByTime(1500);
  expect(shown()).toBe('friend request');
  vi.advanceTimersByTime(500);
  expect(shown()).toBe('quest done');
});

it('passes over a toast that is no news any more when its turn comes', () => {
  let isChatOpen = false;
  for (const title of ['one', 'two'])
    showToast({ title, body: '', imageUrl: '', topOffset: 30 }, () => !isChatOpen);
  showReminder({ message: 'quest done' });
  isChatOpen = true;
  vi.advanceTimersByTime(2000);
  expect(shown()).toBe('quest done');
});

it('keeps notices waiting while a screen holds them', () => {
  const release = holdNotices();
  showReminder({ message: 'later' });
  vi.advanceTimersByTime(10_000);
  expect(shown()).toBeUndefined();
  release();
  expect(shown()).toBe('later');
});
