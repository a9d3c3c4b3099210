import { compareValues, type Fields, isRecord, type Json } from '../../src/platform/documents/protocol.ts';
import type { Asker, Rule } from './Rule.ts';
import { isServedPicture } from './roomChecks.ts';

/** The members stay listed for the room's whole life, also after they left or blocked each other. */
function membersOf(room: Fields | undefined): Fields[] {
  return Array.isArray(room?.chatRoomUsers) ? (room.chatRoomUsers as readonly Json[]).filter(isRecord) : [];
}

const uidsOf = (room: Fields | undefined) => membersOf(room).map((member) => member.uid);
const isSameSet = (a: readonly unknown[], b: readonly unknown[]) =>
  a.length === b.length && new Set(a).size === a.length && a.every((one) => b.includes(one));

function isInRoom(asker: Asker, room: Fields | undefined): boolean {
  return uidsOf(room).includes(asker.uid);
}

function isListSound(room: Fields): boolean {
  const listed = room.chatRoomUserUids;
  return Array.isArray(listed) && (listed as readonly Json[]).every((uid) => uidsOf(room).includes(uid));
}

function isSilenced(asker: Asker, room: Fields | undefined): boolean {
  return membersOf(room).some(
    ({ uid, userState }) =>
      userState === 'block' ||
      (uid !== asker.uid && asker.facts.isBlocked?.(asker.uid, Number(uid)) === true),
  );
}

/** The copy of the newest message changes only by an own post. */
function isLastChatSound(asker: Asker, before: Fields, after: Fields): boolean {
  if (compareValues(before.lastChat ?? null, after.lastChat ?? null) === 0) return true;
  return isRecord(after.lastChat) && isOwnMessage(asker, after.lastChat) && !isSilenced(asker, before);
}

function isOwnMessage(asker: Asker, { type, senderUid, content, createdAt }: Fields): boolean {
  if (senderUid !== asker.uid || !Number.isFinite(createdAt)) return false;
  return type === 'emoticon'
    ? isServedPicture(asker, content)
    : type === 'message' && typeof content === 'string';
}

/** Marks of the others are theirs: what they read, what they deleted. Their state changes by blocks and posts. */
function areMarksSound(asker: Asker, before: Fields, after: Fields): boolean {
  const old = new Map(membersOf(before).map((member) => [member.uid, member]));
  return membersOf(after).every((member) => {
    const earlier = old.get(member.uid);
    // Who is blocked may leave, but not take the block back.
    if (member.uid === asker.uid) return earlier?.userState !== 'block' || member.userState !== 'normal';
    return earlier?.readAt === member.readAt && earlier?.deletedAt === member.deletedAt;
  });
}

export const chatRoomRule: Rule = {
  path: 'chatRoom/{chatRoomId}',
  // A missing room tells nobody anything, and its members must be able to see that it is missing.
  get: (asker, _ids, room) => !room || isInRoom(asker, room),
  list: (asker, _ids, { where }) =>
    where.some(
      ({ field, operator, value }) =>
        field === 'chatRoomUserUids' && operator === 'array-contains' && value === asker.uid,
    ),
  create: (asker, { chatRoomId }, room) =>
    isInRoom(asker, room) &&
    isListSound(room) &&
    room.chatRoomId === Number(chatRoomId) &&
    isRecord(room.lastChat) &&
    room.lastChat.senderUid === 0 &&
    isSameSet(uidsOf(room), asker.facts.chatRoomUids?.(Number(chatRoomId)) ?? []),
  update: (asker, _ids, { before, after }) =>
    isInRoom(asker, before) &&
    isListSound(after) &&
    isSameSet(uidsOf(before), uidsOf(after)) &&
    before.chatRoomId === after.chatRoomId &&
    before.roomType === after.roomType &&
    isLastChatSound(asker, before, after) &&
    areMarksSound(asker, before, after),
};

export const chatMessageRule: Rule = {
  path: 'chatRoom/{chatRoomId}/chat/{id}',
  get: (asker, { chatRoomId }) => isInRoom(asker, asker.document(`chatRoom/${chatRoomId}`)),
  list: (asker, { chatRoomId }) => isInRoom(asker, asker.document(`chatRoom/${chatRoomId}`)),
  create: (asker, { chatRoomId }, message) => {
    const room = asker.document(`chatRoom/${chatRoomId}`);
    return isInRoom(asker, room) && isOwnMessage(asker, message) && !isSilenced(asker, room);
  },
};
