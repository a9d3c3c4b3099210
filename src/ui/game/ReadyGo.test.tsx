import { act, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { ReadyGo } from './ReadyGo';

it('starts the game only after the request has succeeded, and never if it fails', async () => {
  vi.useFakeTimers();
  const pass = (time: number) => act(() => vi.advanceTimersByTimeAsync(time));
  const answers = { give: () => {}, fail: () => {} };
  const onGo = vi.fn();
  const given = new Promise<void>((resolve) => (answers.give = resolve));
  const { unmount } = render(<ReadyGo onGo={onGo} waitFor={given} />);
  await pass(5000);
  expect(screen.getByText('Ready')).toBeTruthy();
  answers.give();
  await pass(0);
  expect(screen.getByText('Go!')).toBeTruthy();
  await pass(500);
  expect(onGo).toHaveBeenCalledTimes(1);
  unmount();

  const failed = new Promise<void>((_, reject) => (answers.fail = reject));
  const { container } = render(<ReadyGo onGo={onGo} waitFor={failed} />);
  await pass(500);
  answers.fail();
  await pass(5000);
  expect(container.textContent).toBe('');
  expect(onGo).toHaveBeenCalledTimes(1);
  vi.useRealTimers();
});
