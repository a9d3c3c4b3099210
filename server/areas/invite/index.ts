import type { InviteEndpoints } from '../../../src/api/invite/records.ts';
import { RoomStatus } from '../../../src/api/rooms/records.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { id, limit, optionalId } from '../../frame/request.ts';
import type { Store } from '../../store/Store.ts';
import { mayChat } from '../friend/friendship.ts';
import { findRoom } from '../rooms/rooms.ts';
import { receivedInvites } from './invites.ts';
import { notifyInvited } from './notifyInvited.ts';

const endpoint = endpointsOf<InviteEndpoints>();

const REFUSED = 400;
const GONE = 404;

export const invite = [
  endpoint('GET /invite/invited/list', {
    request: { lastId: optionalId(), limit: limit() },
    run: ({ store, player, request }) => ({
      inviteInfoList: receivedInvites(store, player, request.lastId, request.limit),
    }),
  }),

  endpoint('POST /invite/', {
    request: { roomId: id(), targetUid: id() },
    run: ({ store, player, request: { roomId, targetUid } }) => {
      const room = findRoom(store, roomId);
      const isWaiting = room?.status === RoomStatus.Ready || room?.status === RoomStatus.Opened;
      if (room?.host !== player.uid || !isWaiting || !mayChat(store, player.uid, targetUid)) refuse(REFUSED);
      // Replaces an earlier invitation: the new one comes to the top of the friend's list and can be answered again.
      store.run('DELETE FROM invites WHERE room = ? AND receiver = ?', roomId, targetUid);
      const sql = 'INSERT INTO invites (room, sender, receiver, created_at) VALUES (?, ?, ?, ?)';
      store.run(sql, roomId, player.uid, targetUid, store.now());
      notifyInvited(store, player.uid, targetUid);
      return { statusCode: 201 };
    },
  }),

  endpoint('PATCH /invite/accept', {
    request: { inviteId: id() },
    run: ({ store, player, request }) => answer(store, player.uid, request.inviteId),
  }),

  endpoint('PATCH /invite/ignore', {
    request: { inviteId: id() },
    run: ({ store, player, request }) => answer(store, player.uid, request.inviteId),
  }),
];

/** Takes an accepted or ignored invitation off the player's list. The app enters the room with a request of its own. */
function answer(store: Store, uid: number, inviteId: number): { statusCode: number } {
  const sql = 'UPDATE invites SET is_answered = 1 WHERE id = ? AND receiver = ?';
  return { statusCode: store.run(sql, inviteId, uid).changes > 0 ? 201 : GONE };
}
