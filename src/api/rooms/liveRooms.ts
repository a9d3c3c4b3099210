import { documents, query } from '@/platform/documents';
import { live } from '@/platform/live';
import { BACK_END_URL } from '@/platform/settings';
import { newRoomDocument, roomPaths, type RoomAction, type RoomDocuments } from './protocol';

/** Pictures stand in documents as paths: two players may reach the back end by different addresses. */
const withAddresses = <T>(data: T): T =>
  JSON.parse(JSON.stringify(data).replaceAll('"/cdn/', `"${BACK_END_URL}/cdn/`)) as T;

export const roomDocuments: RoomDocuments = {
  add: (collection, contents) => {
    const batch = documents.writeBatch();
    for (const content of contents) batch.set(`${collection}/${documents.newId()}`, content);
    return batch.commit();
  },
  follow: <T>(collection: string, next: (entries: readonly { id: string; data: T }[]) => void) =>
    documents.onSnapshot<T>(query(collection), ({ docs }) =>
      next(docs.map((doc) => ({ id: doc.id, data: withAddresses(doc.data()) }))),
    ),
};

/** The first thing that whoever makes a room writes there. */
export const writeRoomDocument = (roomId: number, hostUid: number, gameId: number): Promise<void> =>
  documents.set(roomPaths.room(roomId), newRoomDocument(hostUid, gameId, live.now()));

/** Tells the others in a room who has just entered. Trade rooms are opened after it has arrived. */
export function announceMember(roomId: number, uid: number): Promise<void> {
  const action: RoomAction = { type: 'memberEnter', uid };
  return roomDocuments.add(roomPaths.actions(roomId), [action]);
}
