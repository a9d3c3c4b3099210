import { act, render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { createTestScreen } from '@/ui/page/testScreen';
import { TripWords } from './TripWords';

it('lets a bubble whose time is up wait until no other screen is in front', () => {
  const turnRound = vi.fn();
  const screen = createTestScreen();
  screen.setCovered(true);
  render(
    <TripWords state={{ phase: 'flying', endsAt: '2026-01-01T10:00:00' }} onTimeUp={turnRound} />,
    screen,
  );
  expect(turnRound).not.toHaveBeenCalled();
  act(() => screen.setCovered(false));
  expect(turnRound).toHaveBeenCalledTimes(1);
});
