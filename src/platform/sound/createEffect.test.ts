import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createEffect } from './createEffect';

const decode = vi.hoisted(() => vi.fn(async (_source: string) => ({})));
vi.mock('./engine', () => ({ engine: { decode } }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

it('fetches no sound of a screen that was left, and the next screen’s without waiting for them', async () => {
  const left = Array.from({ length: 12 }, (_, at) => createEffect(`left-${at}`));
  left.forEach((effect) => effect.release());
  const onLoad = vi.fn();
  createEffect('left-3', { onLoad });
  await vi.advanceTimersByTimeAsync(250);
  expect(decode.mock.calls).toEqual([['left-3']]);
  expect(onLoad.mock.calls).toEqual([[]]);
});
