import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { queueNotice } from '@/session/push';
import { shownToast } from '@/session/push/toasts';
import { createTestScreen } from '../page/testScreen';
import { EventFrame } from './EventFrame';

it('holds notices back during a round, but not while the player is on another screen', () => {
  vi.useFakeTimers();
  const game = createTestScreen();
  render(<EventFrame isLocked />, game);
  queueNotice({ message: 'quest done' });
  expect(shownToast.get()).toBeUndefined();
  act(() => game.setCovered(true));
  vi.advanceTimersByTime(1000);
  expect(shownToast.get()?.title).toBe('quest done');
});
