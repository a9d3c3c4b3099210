import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { createEffect } from './createEffect';

const decode = vi.hoisted(() => vi.fn(async (_source: string) => ({ duration: 10 })));
vi.mock('./engine', () => ({ engine: { decode } }));

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  decode.mockClear();
});

it('skips the sounds of a closed screen, so that the next screen’s sound loads without delay', async () => {
  const closedScreenSounds = Array.from({ length: 12 }, (_, at) => createEffect(`sound-${at}`));
  closedScreenSounds.forEach((effect) => effect.release());
  const onLoad = vi.fn();
  createEffect('sound-3', { onLoad });
  await vi.advanceTimersByTimeAsync(250);
  expect(decode.mock.calls).toEqual([['sound-3']]);
  expect(onLoad.mock.calls).toEqual([[]]);
});

it('keeps the sounds of the latest screens in memory, and frees those of earlier ones', async () => {
  const visit = async (source: string) => {
    const effect = createEffect(source);
    await vi.advanceTimersByTimeAsync(250);
    effect.release();
  };
  for (const source of ['a', 'b', 'c', 'a', 'd', 'a', 'b']) await visit(source);
  expect(decode.mock.calls.flat()).toEqual(['a', 'b', 'c', 'd', 'b']);
});
