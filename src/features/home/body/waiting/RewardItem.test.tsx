import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { LostConnection } from '@/api/lostConnection';
import { ShopAPI } from '@/api/shop';
import { UsersAPI } from '@/api/users';
import { RewardItem } from './RewardItem';

const redeemItem = {
  type: 'pop' as const,
  name: '500 POP',
  imagePath: '',
  amount: 500,
  redeemTypeId: 0,
};
const onReceived = vi.fn();
const onGone = vi.fn();

beforeEach(() => {
  vi.clearAllMocks();
  vi.spyOn(console, 'log').mockReturnValue();
  // `RewardItem` may reload the player's data: these tests don't need it.
  vi.spyOn(UsersAPI, 'getUserInfo').mockRejectedValue(new Error('no connection'));
  render(
    <RewardItem rewardItem={{ id: 3, redeemItem }} onReceived={onReceived} onAlreadyReceived={onGone} />,
  );
});
afterEach(() => void vi.useRealTimers());

it('retries with the same request key when the answer is lost', async () => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
  const receive = vi.spyOn(ShopAPI, 'receiveReward').mockRejectedValueOnce(new LostConnection('no answer'));
  receive.mockResolvedValue({ statusCode: 200 });
  fireEvent.click(screen.getByRole('button'));
  await act(() => vi.advanceTimersByTimeAsync(10_000));
  expect(onReceived).toHaveBeenCalledOnce();
  expect(receive.mock.calls[1]).toEqual(receive.mock.calls[0]);
});

it('disappears without a reward if it was already received on another device', async () => {
  vi.spyOn(ShopAPI, 'receiveReward').mockResolvedValue({ statusCode: 400 });
  fireEvent.click(screen.getByRole('button'));
  await waitFor(() => expect(onGone).toHaveBeenCalledOnce());
  expect(onReceived).not.toHaveBeenCalled();
});
