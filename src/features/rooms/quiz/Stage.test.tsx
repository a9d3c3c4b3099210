import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { documents, DocumentError } from '@/platform/documents';
import { Stage } from './Stage';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('sends the chosen side again after the room has refused it', async () => {
  vi.spyOn(documents, 'onSnapshot').mockReturnValue(() => {});
  const write = vi.spyOn(documents, 'set').mockResolvedValue();
  const stage = new Stage(12, { uid: 7, username: 'mia' });
  stage.enter();
  const answer = stage.getSide() === 'O' ? 'X' : 'O';
  write.mockRejectedValueOnce(new DocumentError('permission-denied', 'not in this room')).mockClear();
  stage.choose(answer);
  await vi.advanceTimersByTimeAsync(3000);
  expect(write).toHaveBeenCalledTimes(2);
  expect(write).toHaveBeenLastCalledWith('room/12/player/7', { uid: 7, username: 'mia', answer });
  stage.leave();
});
