import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { documents, DocumentError } from '@/platform/documents';
import { RoomTalk, MAX_MESSAGE_LENGTH } from './RoomTalk';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('listens for messages again after a refusal, and shortens long ones', async () => {
  const listen = vi.spyOn(documents, 'onSnapshot').mockReturnValue(() => {});
  const talk = new RoomTalk(12, { uid: 7, username: 'mia', displayName: 'Mia' });
  talk.enter();
  const refuse = listen.mock.lastCall?.[2];
  refuse?.(new DocumentError('permission-denied', 'not in this room'));
  await vi.advanceTimersByTimeAsync(1000);
  expect(listen).toHaveBeenCalledTimes(2);

  const receive = listen.mock.lastCall?.[1] as unknown as (snapshot: object) => void;
  const messages = [{ uid: 3, text: 'There you\n\n\nare!' }, { uid: 4 }, { uid: 5, text: 'x'.repeat(500) }];
  receive({
    docChanges: () => messages.map((data) => ({ doc: { id: String(data.uid), data: () => data } })),
  });
  expect(talk.words.get()).toEqual({ 3: 'There you are!', 4: '', 5: 'x'.repeat(MAX_MESSAGE_LENGTH) });
  talk.leave();
});
