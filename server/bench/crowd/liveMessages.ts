import type { Store } from '../../store/Store.ts';

const DOCUMENTS = 'documents';

/** Live messages that are large or much work for the server: their JSON, by the names that the bench prints. */
export function liveMessages(store: Store, uid: number): Record<string, string> {
  // The two players of a chat are its `one` and `other`.
  const { chat = 0 } =
    store.one<{ chat: number }>('SELECT min(id) AS chat FROM chat_rooms WHERE one = ?', uid) ?? {};
  const { room = 0 } =
    store.one<{ room: number }>('SELECT max(id) AS room FROM rooms WHERE host = ? AND status >= 0', uid) ??
    {};
  const items = store.all<{ ref: number }>(
    `SELECT ref FROM belongings WHERE uid = ? AND kind = 'item' AND amount > 0 LIMIT 500`,
    uid,
  );
  const { trade = 0 } =
    store.one<{ trade: number }>('SELECT max(id) AS trade FROM trades WHERE room = ?', room) ?? {};
  const messages = `chatRoom/${chat}/chat`;
  const everything = { collection: messages, where: [], orderBy: [] };
  const times = <T>(count: number, make: (at: number) => T) =>
    Array.from({ length: count }, (_, at) => make(at));
  let number = 0;
  const read = (target: object) => ({
    channel: DOCUMENTS,
    body: { type: 'read', read: (number += 1), target },
  });
  const listen = (target: object) => ({
    channel: DOCUMENTS,
    body: { type: 'listen', listener: (number += 1), target, writer: 'w' },
  });
  const commit = (writes: object[], reads: object[] = []) => ({
    channel: DOCUMENTS,
    body: { type: 'commit', writer: 'w', commit: (number += 1), writes, reads },
  });
  const write = (path: string, fields: object) => ({ type: 'set', path, fields });
  const table = `room/${room}/trade/${trade}/user/${uid}/item`;
  const putFidgets = () =>
    commit(items.map(({ ref: itemId }, at) => write(`${table}/i${at}`, { id: at, uid, itemId, amount: 1 })));
  const sendSignals = () =>
    commit(times(500, (at) => write(`room/${room}/action/a${number}-${at}`, { type: 'x', uid })));
  const wanted = times(30, (at) => 'See you tomorrow at the lake' + at);
  const hard = {
    collection: messages,
    where: times(10, () => ({ field: 'content', operator: '>=', value: 'See you tomorrow at the lake' })),
    orderBy: times(10, () => ({ field: 'content', direction: 'asc' })),
  };
  // The longest ones stay just below `LONGEST_TEXT`: the server refuses more.
  const cases: Record<string, object> = {
    'half a megabyte of lists': { channel: 'x', body: times(199_000, () => []) },
    'a cursor of many values': read({ ...everything, startAfter: [times(295_000, () => 1)] }),
    // Asks for messages whose content equals a very large object.
    'a wanted record of many values': read({
      ...everything,
      where: [{ field: 'content', operator: '==', value: { a: times(295_000, () => 1) } }],
    }),
    'a long chat': read(everything),
    'a long chat, 50 times': times(50, () => read(everything)),
    'a long chat in a hard order': read(hard),
    // Each message is compared with the texts of two lists.
    'a long chat held against lists': read({
      ...everything,
      where: times(2, () => ({ field: 'content', operator: 'in', value: wanted })),
    }),
    'own chats': listen({
      collection: 'chatRoom',
      where: [{ field: 'chatRoomUserUids', operator: 'array-contains', value: uid }],
      orderBy: [{ field: 'lastChat.createdAt', direction: 'desc' }],
    }),
    '500 signals': sendSignals(),
    '500 signals, 14 times': times(14, sendSignals),
    '500 things on the table': putFidgets(),
    'a transaction on 500 documents': commit(
      [write(`room/${room}/player/${uid}`, { x: 1 })],
      times(500, (at) => ({ path: `${messages}/${String(at).padStart(8, '0')}`, version: at + 1 })),
    ),
    '500 large documents': commit(
      times(500, (at) => write(`room/${room}/player/${at}`, { x: 'x'.repeat(1_100) })),
    ),
    'a large document': commit([write(`room/${room}/player/${uid}`, { x: 'x'.repeat(590_000) })]),
  };
  return Object.fromEntries(Object.entries(cases).map(([name, said]) => [name, JSON.stringify(said)]));
}
