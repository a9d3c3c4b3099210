import { beforeEach, expect, it, vi } from 'vitest';
import { HttpFailure } from '@/api/BaseAPI';
import { ChatApi, ChatUtils } from '@/api/chat';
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
])('turns the request status %s into the friend status %s', async (requestStatus, mutualFriendStatus) => {
  answerRequest({ statusCode: 201, friendRequest: { requestStatus } });
  expect(await takeFriendAction('request', LEO)).toEqual({ mutualFriendStatus });
});

it('updates the number of waiting requests when sending a request makes the two players friends', async () => {
  answerRequest({ statusCode: 201, friendRequest: { requestStatus: 1 } });
  await takeFriendAction('request', LEO);
  expect(FriendAPI.getRequestedFriendList).toHaveBeenCalled();
});

it('says why a request was refused, and throws for an unknown status', async () => {
  answerRequest({ statusCode: 400 });
  expect(await takeFriendAction('request', LEO)).toEqual({});
  expect(queue.get().at(-1)?.title).toBe('Request Blocked');
  // Some back ends refuse with an HTTP error.
  vi.spyOn(FriendAPI, 'requestFriend').mockRejectedValue(new HttpFailure(404, 'gone'));
  await takeFriendAction('accept', LEO);
  expect(queue.get().at(-1)?.title).toBe('User who left');
  answerRequest({ statusCode: 418 });
  await expect(takeFriendAction('request', LEO)).rejects.toThrow('418');
});

it('blocks the player before the chat, and unblocks the chat before the player', async () => {
  const blockChat = vi.spyOn(ChatUtils, 'handleBlockUser').mockRejectedValue(new Error('offline'));
  const block = vi.spyOn(UsersAPI, 'blockUser').mockResolvedValue({ statusCode: 400, block: null });
  await expect(takeFriendAction('block', LEO)).rejects.toThrow('400');
  expect(blockChat).not.toHaveBeenCalled();
  block.mockResolvedValue({ statusCode: 200, block: { blockStatus: 1 } });
  await expect(takeFriendAction('block', LEO)).rejects.toThrow('offline');

  const unblockChat = vi.spyOn(ChatUtils, 'handleCancelblockUser').mockRejectedValue(new Error('offline'));
  const unblock = vi.spyOn(UsersAPI, 'cancelBlockUser').mockResolvedValue({ statusCode: 400, block: null });
  await expect(takeFriendAction('unblock', LEO)).rejects.toThrow('offline');
  expect(unblock).not.toHaveBeenCalled();
  unblockChat.mockResolvedValue();
  await expect(takeFriendAction('unblock', LEO)).rejects.toThrow('400');
});

it('blocks and unblocks a player also where the back end refuses to name the chat room', async () => {
  vi.spyOn(ChatApi, 'findOrCreateChatRoom').mockResolvedValue({ statusCode: 404 });
  vi.spyOn(UsersAPI, 'blockUser').mockResolvedValue({ statusCode: 200, block: { blockStatus: 1 } });
  vi.spyOn(UsersAPI, 'cancelBlockUser').mockResolvedValue({ statusCode: 200, block: { blockStatus: 0 } });
  expect(await takeFriendAction('block', LEO)).toEqual({ blockISent: { blockStatus: 1 } });
  expect(await takeFriendAction('unblock', LEO)).toEqual({ blockISent: { blockStatus: 0 } });
});

it.each([
  ['block', 'blockUser', 'handleBlockUser', 1],
  ['unblock', 'cancelBlockUser', 'handleCancelblockUser', 0],
] as const)(
  'finishes to %s a player when only the answer was lost',
  async (action, ask, changeChat, blockStatus) => {
    vi.spyOn(UsersAPI, ask).mockRejectedValue(new Error('no connection'));
    const chat = vi.spyOn(ChatUtils, changeChat).mockResolvedValue();
    const blockISent = { blockStatus };
    const known = { statusCode: 200, mutualFriendStatus: 'CanRequest', blockISent } as const;
    vi.spyOn(FriendAPI, 'getMutualFriendStatus').mockResolvedValue(known);
    expect(await takeFriendAction(action, LEO)).toEqual({ blockISent });
    expect(chat).toHaveBeenCalledOnce();
  },
);
