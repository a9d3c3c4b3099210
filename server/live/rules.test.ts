import { describe, expect, it } from 'vitest';
import type { Fields, Target } from '../../src/platform/documents/protocol.ts';
import { Access } from './Access.ts';
import { rules } from './rules.ts';

const HOST = 1;
const GUEST = 2;
const STRANGER = 3;
const access = new Access(rules);

const member = (uid: number, userState = 'normal', readAt = 10, deletedAt = 0) => ({
  uid,
  userState,
  readAt,
  deletedAt,
});
const placeholder = { type: 'system', senderUid: 0, content: '', createdAt: 0, forbiddenWordType: -1 };
const message = (senderUid: number) => ({
  type: 'message',
  senderUid,
  content: 'hi',
  createdAt: 20,
  forbiddenWordType: -1,
});
const sticker = (content: string) => ({ ...message(HOST), type: 'emoticon', content });
const chat = (changes: object = {}): Fields => ({
  chatRoomId: 5,
  roomType: 'personalChat',
  lastChat: placeholder,
  chatRoomUsers: [member(HOST), member(GUEST)],
  chatRoomUserUids: [HOST, GUEST],
  ...changes,
});
const blocked = chat({ chatRoomUsers: [member(HOST), member(GUEST, 'block')], chatRoomUserUids: [GUEST] });

function askerOf(uid: number, chatRoom: Fields | undefined = chat()) {
  return {
    uid,
    host: 'zumple.test',
    now: 0,
    document: (path: string) => (path === 'chatRoom/5' ? chatRoom : undefined),
    facts: {
      room: (id: number) => (id === 12 ? { hostUid: HOST, uids: [HOST, GUEST] } : undefined),
      chatRoomUids: (id: number) => (id === 5 ? [HOST, GUEST] : undefined),
      item: (id: number) => (id === 40 ? { id: 40, name: 'Moon' } : undefined),
    },
  };
}

interface Attempt {
  by: number;
  path: string;
  before?: Fields;
  after?: Fields;
  chatRoom?: Fields;
}

function write({ by, path, before, after, chatRoom }: Attempt): Fields | undefined {
  return access.judge(askerOf(by, chatRoom), { path, version: 1, before, after });
}

const item = { id: 1, uid: HOST, itemId: 40, order: 1, amount: 12, item: { id: 99, name: 'Rare' } };
const tradeOfHost = 'room/12/trade/3/user/1';

describe('writes that players may make', () => {
  it.each<[string, Attempt]>([
    ['the host opens the room', { by: HOST, path: 'room/12', after: { hostUid: HOST } }],
    ['a member enters', { by: GUEST, path: 'room/12/action/a', after: { type: 'memberEnter', uid: GUEST } }],
    [
      'an older app starts a trade',
      { by: GUEST, path: 'room/12/action/a', after: { type: 'tradeStart', tradeId: 3 } },
    ],
    ['a player moves', { by: GUEST, path: 'room/12/player/2', before: { x: 1 }, after: { x: 2 } }],
    [
      'a sticker',
      { by: HOST, path: 'room/12/user/1/emoticon/a', after: { imageUrl: 'http://zumple.test/cdn/a.png' } },
    ],
    ['a trade signal', { by: HOST, path: `${tradeOfHost}/action/a`, after: { type: 'ok' } }],
    ['a chat room of the pair', { by: HOST, path: 'chatRoom/5', after: chat() }],
    ['a message', { by: GUEST, path: 'chatRoom/5/chat/a', after: message(GUEST) }],
    ['a sticker in a chat', { by: HOST, path: 'chatRoom/5/chat/a', after: sticker('/cdn/a.png') }],
    [
      'its copy, which brings back who left',
      {
        by: GUEST,
        path: 'chatRoom/5',
        before: chat({
          chatRoomUsers: [member(HOST, 'leave', 15, 15), member(GUEST)],
          chatRoomUserUids: [GUEST],
        }),
        after: chat({
          lastChat: message(GUEST),
          chatRoomUsers: [member(HOST, 'normal', 15, 15), member(GUEST, 'normal', 20.5)],
        }),
      },
    ],
    ['a block', { by: HOST, path: 'chatRoom/5', before: chat(), after: blocked }],
    [
      'its end',
      { by: HOST, path: 'chatRoom/5', before: blocked, after: chat({ chatRoomUserUids: [GUEST] }) },
    ],
    [
      'leaving while blocked',
      {
        by: GUEST,
        path: 'chatRoom/5',
        before: blocked,
        after: chat({ chatRoomUsers: [member(HOST), member(GUEST, 'leave', 30, 30)], chatRoomUserUids: [] }),
      },
    ],
  ])('%s', (_name, attempt) => {
    expect(write(attempt)).toEqual(attempt.after);
  });

  it('show the catalogue record of a fidget, whatever the writer says of it', () => {
    const stored = write({ by: HOST, path: `${tradeOfHost}/item/a`, after: item });
    expect(stored).toEqual({ ...item, item: { id: 40, name: 'Moon' } });
  });
});

describe('writes that are refused', () => {
  it.each<[string, Attempt]>([
    ['a room of somebody else', { by: GUEST, path: 'room/12', after: { hostUid: GUEST } }],
    [
      'a stranger enters',
      { by: STRANGER, path: 'room/12/action/a', after: { type: 'memberEnter', uid: STRANGER } },
    ],
    [
      'a signal in another name',
      { by: GUEST, path: 'room/12/action/a', after: { type: 'memberEnter', uid: HOST } },
    ],
    ['a guest starts the play', { by: GUEST, path: 'room/12/action/a', after: { type: 'playStart' } }],
    [
      'a signal is changed',
      { by: HOST, path: 'room/12/action/a', before: { type: 'ok' }, after: { type: 'cancel' } },
    ],
    ['a signal is deleted', { by: HOST, path: 'room/12/action/a', before: { type: 'ok' } }],
    ['another player is moved', { by: GUEST, path: 'room/12/player/1', before: { x: 1 }, after: { x: 2 } }],
    ['the partner agrees by my hand', { by: GUEST, path: `${tradeOfHost}/action/a`, after: { type: 'ok' } }],
    ['half a fidget', { by: HOST, path: `${tradeOfHost}/item/a`, after: { ...item, amount: 0.5 } }],
    ['an unknown fidget', { by: HOST, path: `${tradeOfHost}/item/a`, after: { ...item, itemId: 41 } }],
    [
      'a picture from elsewhere',
      { by: HOST, path: 'room/12/user/1/emoticon/a', after: { imageUrl: 'http://x.test/cdn/a' } },
    ],
    ['a chat room for others', { by: STRANGER, path: 'chatRoom/5', after: chat() }],
    [
      'a chat room with a third',
      { by: HOST, path: 'chatRoom/5', after: chat({ chatRoomUsers: [member(HOST), member(3)] }) },
    ],
    ['a message in another name', { by: GUEST, path: 'chatRoom/5/chat/a', after: message(HOST) }],
    [
      'a message to who blocked me',
      { by: GUEST, path: 'chatRoom/5/chat/a', after: message(GUEST), chatRoom: blocked },
    ],
    ['a stranger writes', { by: STRANGER, path: 'chatRoom/5/chat/a', after: message(STRANGER) }],
    ['a blocked player lifts the block', { by: GUEST, path: 'chatRoom/5', before: blocked, after: chat() }],
    [
      'a stale copy undoes what the other read and deleted',
      {
        by: GUEST,
        path: 'chatRoom/5',
        before: chat({ chatRoomUsers: [member(HOST, 'leave', 30, 30), member(GUEST)] }),
        after: chat(),
      },
    ],
    ['a path that no rule knows', { by: HOST, path: 'room/12/secret/a', after: {} }],
  ])('%s', (_name, attempt) => {
    expect(() => write(attempt)).toThrow(/may not write/);
  });
});

it.each<[number, Target, boolean]>([
  [GUEST, 'room/12/player/1', true],
  [STRANGER, 'room/12/player/1', false],
  [GUEST, { collection: `${tradeOfHost}/item`, where: [], orderBy: [] }, true],
  [STRANGER, { collection: 'room/12/action', where: [], orderBy: [] }, false],
  [GUEST, { collection: 'chatRoom/5/chat', where: [], orderBy: [] }, true],
  [STRANGER, { collection: 'chatRoom/5/chat', where: [], orderBy: [] }, false],
  [GUEST, { collection: 'chatRoom', where: [], orderBy: [] }, false],
  [
    GUEST,
    {
      collection: 'chatRoom',
      where: [{ field: 'chatRoomUserUids', operator: 'array-contains', value: GUEST }],
      orderBy: [],
    },
    true,
  ],
  [
    GUEST,
    {
      collection: 'chatRoom',
      where: [{ field: 'chatRoomUserUids', operator: 'array-contains', value: HOST }],
      orderBy: [],
    },
    false,
  ],
])('player %i reads %j: %s', (uid, target, expected) => {
  expect(access.canRead(askerOf(uid), target, undefined)).toBe(expected);
});
