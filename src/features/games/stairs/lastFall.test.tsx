import { expect, it, vi } from 'vitest';
import { LostConnection } from '@/api/lostConnection';
import { StairGameAPI } from '@/api/stairGame';
import { claimLastFall, rememberFall } from './lastFall';

it('claims the reward once if the player has left at the revival offer, even if the connection is lost', async () => {
  vi.useFakeTimers();
  const endGame = vi.spyOn(StairGameAPI, 'endGame');
  endGame.mockRejectedValueOnce(new LostConnection()).mockResolvedValue({ statusCode: 200 });
  const end = { userStairGamePlayId: 3, stepCount: 40, coinAmount: 25 };
  rememberFall(end);
  for (let visit = 0; visit < 3; visit += 1) await claimLastFall();
  await vi.advanceTimersByTimeAsync(30_000);
  vi.useRealTimers();
  // The lost request is repeated with the same key, by which the back end knows that it is no second claim.
  const [[, key] = []] = endGame.mock.calls;
  expect(endGame.mock.calls).toEqual([
    [end, key],
    [end, key],
  ]);
});
