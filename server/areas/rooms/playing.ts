import { RoomStatus } from '../../../src/api/rooms/records.ts';
import { placesOf } from '../../content/index.ts';
import type { Store } from '../../store/Store.ts';
import { findRoom, membersOf, setRoomStatus } from './rooms.ts';

/** Nobody can enter from now on. A play that nobody ends is over at `until`. */
export function beginPlaying(store: Store, roomId: number, until: number): void {
  store.run('UPDATE rooms SET status = ?, playing_until = ? WHERE id = ?', RoomStatus.Playing, until, roomId);
}

/** Lets the next ones in, as far as there are places. */
export function endPlaying(store: Store, roomId: number): void {
  const room = findRoom(store, roomId);
  if (room?.status !== RoomStatus.Playing) return;
  const isFull = membersOf(store, room).length >= placesOf(room.game);
  setRoomStatus(store, roomId, isFull ? RoomStatus.Closed : RoomStatus.Opened);
}
