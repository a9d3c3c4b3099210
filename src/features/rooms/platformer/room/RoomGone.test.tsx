import { render } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { queue } from '@/platform/alert/queue';
import { RoomGone } from './RoomGone';

const screen = vi.hoisted(() => ({ isFocused: false }));
vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useIsFocused: () => screen.isFocused,
}));

it('shows its message and leaves the room only when no other screen lies on top', () => {
  const leave = vi.fn();
  const { rerender } = render(<RoomGone onLeave={leave} />);
  expect([leave.mock.calls.length, queue.get().length]).toEqual([0, 0]);
  screen.isFocused = true;
  rerender(<RoomGone onLeave={leave} />);
  expect([leave.mock.calls.length, queue.get().length]).toEqual([1, 1]);
});
