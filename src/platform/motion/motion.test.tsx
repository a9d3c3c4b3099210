import { render } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { MotionView } from '.';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test('calls onEnd after each play, but not before the first play or after unmounting', () => {
  const end = vi.fn();
  const motion = (taps: number) => (
    <MotionView frames={[{}, { x: 5 }, {}]} duration={100} times={2} delay={50} play={taps} onEnd={end} />
  );
  const view = render(motion(0));
  vi.advanceTimersByTime(1000);
  expect(end).not.toHaveBeenCalled();
  view.rerender(motion(1));
  vi.advanceTimersByTime(249);
  expect(end).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(end).toHaveBeenCalledTimes(1);
  view.rerender(motion(2));
  view.unmount();
  vi.advanceTimersByTime(1000);
  expect(end).toHaveBeenCalledTimes(1);
});
