import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { documents, DocumentError } from '@/platform/documents';
import { Stage } from './Stage';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('tells the side that was chosen while the room had the player out, once it has let them in again', async () => {
  vi.spyOn(documents, 'onSnapshot').mockReturnValue(() => {});
  const told = vi.spyOn(documents, 'set').mockResolvedValue();
  const stage = new Stage(12, { uid: 7, username: 'mia' });
  stage.enter();
  const answer = stage.getSide() === 'O' ? 'X' : 'O';
  told.mockRejectedValueOnce(new DocumentError('permission-denied', 'not in this room')).mockClear();
  stage.choose(answer);
  await vi.advanceTimersByTimeAsync(3000);
  expect(told).toHaveBeenCalledTimes(2);
  expect(told).toHaveBeenLastCalledWith('room/12/player/7', { uid: 7, username: 'mia', answer });
  stage.leave();
});
