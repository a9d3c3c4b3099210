import { describe, expect, it } from 'vitest';
import type { Fields } from '../../src/platform/documents/protocol.ts';
import { Access } from './Access.ts';
import {
  allowedWrites,
  type Attempt,
  falseItem,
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
    document: (path: string) => (path === 'chatRoom/5' ? chatRoom : undefined),
    facts: {
      room: (id: number) => (id === known.room.id ? known.room : undefined),
      chatRoomUids: (id: number) => (id === known.chatRoom.id ? known.chatRoom.uids : undefined),
      mayChat: () => mayChat,
      item: (id: number) => (id === known.item.id ? known.item : undefined),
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

  it('show the catalogue record of a fidget, whatever the writer says of it', () => {
    expect(write(falseItem)).toEqual({ ...falseItem.after, item: known.item });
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
