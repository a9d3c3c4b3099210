import { afterEach, expect, it, vi } from 'vitest';
import { RoomStatus } from '../../../src/api/rooms/records.ts';
import { openTestWorld, type TestWorld } from '../../world/openTestWorld.ts';
import { RoomVisit } from './RoomVisit.ts';

let world: TestWorld;
afterEach(async () => {
  vi.useRealTimers();
  await world.close();
});

it('a resident plays the next game if the host starts it at once, and otherwise leaves the room', async () => {
  world = await openTestWorld();
  vi.useFakeTimers();
  const { uid } = await world.addPlayer();
  let room: object = { status: RoomStatus.Opened };
  const call = async <Reply>() => ({ room, roomUsers: [{ uid }] }) as Reply;
  const begin = vi.fn(async () => true);
  const visit = new RoomVisit({ store: world.store, uid: 1, call, roomId: 5 }, { begin, end: () => {} });
  const waitForNextLook = () => vi.advanceTimersByTimeAsync(4000);
  await waitForNextLook();
  expect(begin).not.toHaveBeenCalled();
  room = { status: RoomStatus.Playing, playingUntil: 100 };
  await waitForNextLook();
  expect(begin).toHaveBeenCalledTimes(1);
  // A new `playingUntil`: the host has started another game.
  room = { status: RoomStatus.Playing, playingUntil: 200 };
  await waitForNextLook();
  expect([begin.mock.calls.length, visit.isGone]).toEqual([2, false]);
  room = { status: RoomStatus.Opened };
  await waitForNextLook();
  expect(visit.isGone).toBe(true);
});
