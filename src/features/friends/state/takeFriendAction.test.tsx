import { beforeEach, expect, it, vi } from 'vitest';
import { ChatUtils } from '@/api/chat';
import { FriendAPI } from '@/api/friend';
import { UsersAPI } from '@/api/users';
import { queue } from '@/platform/alert/queue';
import { takeFriendAction } from './takeFriendAction';

const LEO = 7;
const answerRequest = (reply: object) =>
  vi.spyOn(FriendAPI, 'requestFriend').mockResolvedValue(reply as never);

beforeEach(() => {
  vi.restoreAllMocks();
  vi.spyOn(FriendAPI, 'getRequestedFriendList').mockResolvedValue({
    statusCode: 200,
    requestWithBasicUserInfoList: [],
  });
});

it.each([
  [1, 'Friend'],
  [0, 'AlreadyRequested'],
  [-1, 'CanRequest'],
])('a request that stands at %s leads to %s', async (requestStatus, mutualFriendStatus) => {
  answerRequest({ statusCode: 201, friendRequest: { requestStatus } });
  expect(await takeFriendAction('request', LEO)).toEqual({ mutualFriendStatus });
});

it('says why a request was refused, and fails without a reason', async () => {
  answerRequest({ statusCode: 400 });
  expect(await takeFriendAction('request', LEO)).toEqual({});
  expect(queue.get().at(-1)?.title).toBe('Request Blocked');
  answerRequest({ statusCode: 404 });
  await takeFriendAction('accept', LEO);
  expect(queue.get().at(-1)?.title).toBe('User who left');
  answerRequest({ statusCode: 418 });
  await expect(takeFriendAction('request', LEO)).rejects.toThrow('418');
});

it('is no block and no unblock while either the room or the back end fails', async () => {
  const room = [
    vi.spyOn(ChatUtils, 'handleBlockUser').mockRejectedValue(new Error('offline')),
    vi.spyOn(ChatUtils, 'handleCancelblockUser').mockRejectedValue(new Error('offline')),
  ];
  const backEnd = [
    vi.spyOn(UsersAPI, 'blockUser').mockResolvedValue({ statusCode: 400, block: null }),
    vi.spyOn(UsersAPI, 'cancelBlockUser').mockResolvedValue({ statusCode: 400, block: null }),
  ];
  for (const action of ['block', 'unblock'] as const)
    await expect(takeFriendAction(action, LEO)).rejects.toThrow('offline');
  // Whatever is left undone can be done again by the same button.
  for (const request of backEnd) expect(request).not.toHaveBeenCalled();
  for (const marking of room) marking.mockResolvedValue(undefined);
  for (const action of ['block', 'unblock'] as const)
    await expect(takeFriendAction(action, LEO)).rejects.toThrow('400');
});
