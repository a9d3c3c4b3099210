import { describe, expect, it } from 'vitest';
import type { Fields } from '../../src/platform/documents/protocol.ts';
import { Access } from './Access.ts';
import {
  allowedWrites,
  type Attempt,
  corrected,
  known,
  reads,
  refusedWrites,
  usualChatRoom,
} from './ruleCases.ts';
import { rules } from './rules.ts';

const access = new Access(rules);

function askerOf(uid: number, chatRoom: Fields = usualChatRoom, mayChat = true) {
  return {
    uid,
    host: known.host,
    now: 0,
    collection: () => [],
    document: (path: string) => (path === 'chatRoom/5' ? chatRoom : undefined),
    facts: {
      room: (id: number) => (id === known.room.id ? known.room : undefined),
      chatRoomUids: (id: number) => (id === known.chatRoom.id ? known.chatRoom.uids : undefined),
      mayChat: () => mayChat,
      item: (id: number) => (id === known.item.id ? known.item : undefined),
      itemCount: () => known.itemCount,
      hasSticker: (_uid: number, path: string) => path === known.sticker,
      names: () => known.names,
      warningOf: (text: string) =>
        text.toLowerCase().includes(known.warning.word) ? known.warning.type : -1,
    },
  };
}

function write({ by, path, before, after, chatRoom, mayChat }: Attempt): Fields | undefined {
  return access.judge(askerOf(by, chatRoom, mayChat), { path, version: 1, before, after });
}

describe('writes that players may make', () => {
  it.each(allowedWrites)('%s', (_name, attempt) => {
    expect(write(attempt)).toEqual(attempt.after);
  });

  it.each(corrected)('put %s right', (_name, attempt, stored) => {
    expect(write(attempt)).toEqual(stored);
  });
});

describe('writes that are refused', () => {
  it.each(refusedWrites)('%s', (_name, attempt) => {
    expect(() => write(attempt)).toThrow(/may not write/);
  });
});

it.each(reads)('player %i reads %j: %s', (uid, target, expected) => {
  expect(access.canRead(askerOf(uid), target, undefined)).toBe(expected);
});
