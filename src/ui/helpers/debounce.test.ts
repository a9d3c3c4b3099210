import { afterEach, expect, test, vi } from 'vitest';
import { debounce } from './debounce';

afterEach(() => void vi.useRealTimers());

test('of a burst only the last call runs, after the pause', () => {
  vi.useFakeTimers();
  const run = vi.fn();
  const save = debounce(run, 300);
  for (const letter of ['a', 'b', 'c']) {
    save(letter);
    vi.advanceTimersByTime(100);
  }
  vi.advanceTimersByTime(199);
  expect(run).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([['c']]);
});
