import { act, renderHook } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { useLoadedPlay } from './useLoadedPlay';

it('does not begin a play whose record arrives only after its end', async () => {
  const answers: (() => void)[] = [];
  const load = () =>
    new Promise<{ id: number }>((resolve) => answers.push(() => resolve({ id: answers.length })));
  const requests = { create: vi.fn(), load, isOver: () => false };
  const begin = vi.fn();
  const { rerender } = renderHook(
    ({ currentPlayNumber }) => useLoadedPlay({ roomId: 12, currentPlayNumber, requests, begin }),
    { initialProps: { currentPlayNumber: 1 } },
  );
  rerender({ currentPlayNumber: 0 });
  await act(async () => answers[0]?.());
  expect(begin).not.toHaveBeenCalled();
  rerender({ currentPlayNumber: 2 });
  await act(async () => answers[1]?.());
  expect(begin).toHaveBeenCalledExactlyOnceWith({ id: 2 });
});
