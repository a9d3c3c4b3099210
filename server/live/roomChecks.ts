import type { Fields, Json } from '../../src/platform/documents/protocol.ts';
import type { Asker, Ids } from './Rule.ts';

export function isMember({ uid, facts }: Asker, { roomId }: Ids): boolean {
  return facts.room?.(Number(roomId))?.uids.includes(uid) ?? false;
}

/** Older apps leave the uid out; a wrong one is somebody else's. */
export function isOwnEntry({ uid }: Asker, { uid: named }: Fields): boolean {
  return named === undefined || named === uid;
}

/** A signal to the room: only its host starts a play. */
export function isOwnSignal(asker: Asker, ids: Ids, after: Fields): boolean {
  if (!isMember(asker, ids) || !isOwnEntry(asker, after)) return false;
  return after.type !== 'playStart' || asker.facts.room?.(Number(ids.roomId))?.hostUid === asker.uid;
}

/** Stickers are this back end's own pictures, not links to anywhere. */
export function isServedPicture({ host }: Asker, address: Json | undefined): boolean {
  if (typeof address !== 'string' || !URL.canParse(address, `http://${host}`)) return false;
  const { host: pictureHost, pathname, protocol } = new URL(address, `http://${host}`);
  return pictureHost === host && pathname.startsWith('/cdn/') && /^https?:$/.test(protocol);
}
