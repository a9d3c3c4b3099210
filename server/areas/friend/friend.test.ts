import { afterEach, beforeEach, expect, it } from 'vitest';
import { liveOf } from '../../live/index.ts';
import type { Tester } from '../../world/addTester.ts';
import { openTestWorld } from '../../world/openTestWorld.ts';

let world: Awaited<ReturnType<typeof openTestWorld>>;
let mia: Tester;
let leo: Tester;
beforeEach(async () => {
  world = await openTestWorld();
  mia = await world.addPlayer('mia');
  leo = await world.addPlayer('leo');
});
afterEach(() => world.close());

const ask = async (by: Tester, target: Tester | number) => {
  const targetUid = typeof target === 'number' ? target : target.uid;
  return (await world.call('POST /friend/request', { targetUid }, by)).body;
};
const status = async (by: Tester, target: Tester) =>
  (await world.call('GET /friend/mutualStatus', { targetUid: target.uid }, by)).body;
const requestsOf = async (by: Tester) =>
  (await world.call('GET /friend/requested/list', { lastRequestId: 0, limit: 10 }, by)).body
    .requestWithBasicUserInfoList as { id: number; requestSenderUid: number }[];

it('makes friends by an answer or by asking back, and ends it again', async () => {
  expect(await ask(mia, leo)).toMatchObject({ statusCode: 201, friendRequest: { requestStatus: 0 } });
  expect(await status(mia, leo)).toMatchObject({ mutualFriendStatus: 'AlreadyRequested', blockISent: null });
  expect(await status(leo, mia)).toMatchObject({ mutualFriendStatus: 'WaitingForYouToAccept' });
  const [request] = await requestsOf(leo);
  // Nobody answers for somebody else.
  expect(
    (await world.call('PATCH /friend/request/accept', { requestId: request?.id }, mia)).body.statusCode,
  ).toBe(404);
  await world.call('PATCH /friend/request/accept', { requestId: request?.id }, leo);
  expect(await status(mia, leo)).toMatchObject({ mutualFriendStatus: 'Friend' });
  expect(await requestsOf(leo)).toEqual([]);

  await world.call('DELETE /friend/', { targetUid: mia.uid }, leo);
  expect(await status(mia, leo)).toMatchObject({ mutualFriendStatus: 'CanRequest' });
  await ask(leo, mia);
  expect(await ask(mia, leo)).toMatchObject({ friendRequest: { requestStatus: 1 } });
});

it('refuses the blocked, the missing and oneself', async () => {
  await world.call('POST /users/block', { blockGetterUid: mia.uid }, leo);
  expect((await ask(mia, leo)).statusCode).toBe(400);
  expect((await ask(leo, mia)).statusCode).toBe(400);
  expect((await ask(mia, mia)).statusCode).toBe(400);
  expect((await ask(mia, 999_999)).statusCode).toBe(404);
  await world.call('PATCH /users/block/cancel', { blockGetterUid: mia.uid }, leo);
  expect((await ask(mia, leo)).statusCode).toBe(201);
  await world.call('POST /users/leaveRequest', {}, leo);
  expect((await ask(mia, leo)).statusCode).toBe(404);
});

it('lets only favourites have a nickname', async () => {
  await ask(mia, leo);
  await ask(leo, mia);
  const friend = async () => {
    const { body } = await world.call('GET /friend/all', {}, mia);
    return (
      body.friendWithBasicUserInfoList as { targetUser: { userFriend: { id: number; nickname: string } } }[]
    )[0]?.targetUser.userFriend;
  };
  const friendId = (await friend())?.id;
  const rename = async (by: Tester) =>
    (await world.call('POST /friend/nickname', { friendId, nickname: 'Lion' }, by)).body.statusCode;
  expect(await rename(mia)).toBe(400);
  await world.call('POST /friend/favorite', { friendId, favoriteFriend: 0 }, mia);
  expect(await rename(leo)).toBe(400);
  expect(await rename(mia)).toBe(200);
  expect(await friend()).toMatchObject({ nickname: 'Lion', favoriteFriend: 1 });
  await world.call('POST /friend/favorite', { friendId, favoriteFriend: 1 }, mia);
  expect(await friend()).toMatchObject({ nickname: '', favoriteFriend: 0 });
});

it('sends a message about a request, unless the player wants none', async () => {
  const received: string[] = [];
  const phone = {
    device: 'phone',
    uid: leo.uid,
    deliver: ({ url }: { url?: string }) => received.push(String(url)),
  };
  liveOf(world.store).push.connect(phone);
  await ask(mia, leo);
  // Nobody rings by asking and taking it back.
  await world.call('DELETE /friend/', { targetUid: leo.uid }, mia);
  await ask(mia, leo);
  expect(received).toEqual(['zumple://Friends?tabStatus=0']);
  await world.call('POST /users/userSetting', { friendPush: 0, invitePush: 1, chatPush: 1 }, leo);
  const zoe = await world.addPlayer('zoe');
  await ask(zoe, leo);
  expect(received).toHaveLength(1);
});
