import { GAME_ID } from '../../src/api/games/records.ts';
import { RoomStatus } from '../../src/api/rooms/records.ts';
import { TradeRecordStatus, TradeType } from '../../src/api/trades/records.ts';
import { isKoreanEdition } from '../../src/platform/locale/contract.ts';
import { addMember, addRoom, setRoomStatus } from '../areas/rooms/rooms.ts';
import { fidgets, textFor, serversOf } from '../content/index.ts';
import { HOUR } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';

const titles = [
  { ko: '', en: '' },
  { ko: '레어 교환해요', en: 'rare for rare' },
  { ko: '바다 친구들 구함 🐙', en: 'sea friends wanted 🐙' },
  { ko: '아무거나 환영!', en: 'anything goes!' },
];

/** Adds finished trades of the past days to the ledger and the trade history: one every five hours, the newest five hours ago. */
export function addPastTrades(
  store: Store,
  uid: number,
  partners: readonly number[],
  { count, regionCode }: { count: number; regionCode: string },
): void {
  const game = isKoreanEdition(regionCode) ? GAME_ID.TRADE_MAIN : GAME_ID.TRADE_GLOBAL;
  const [server] = serversOf(game);
  const pick = (at: number) => ({ itemId: fidgets[at % 20]?.id ?? 0, amount: 1 + (at % 3) });
  for (let at = 0; at < count; at += 1) {
    const partner = partners[at % partners.length];
    if (!server || partner === undefined) return;
    const [host, guest] = at % 2 ? [uid, partner] : [partner, uid];
    const isRandom = at % 5 === 4;
    const hostGave = isRandom ? [{ ...pick(at), amount: 1 }] : [pick(at), pick(at + 7)];
    const guestGave = [pick(at + 3)];
    const room = addRoom(store, host, server.id, game);
    addMember(store, room, guest);
    // The status of a room that has ended.
    setRoomStatus(store, room, RoomStatus.LeaveAlone);
    const title = titles[at % titles.length];
    store.run('UPDATE rooms SET title = ? WHERE id = ?', title ? textFor(title, regionCode) : '', room);
    const { id } = store.run(
      `INSERT INTO trades (room, game, kind, host, guest, status, ended_at, host_gave, guest_gave)
       VALUES (?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      room,
      game,
      isRandom ? TradeType.Random : TradeType.Common,
      host,
      guest,
      TradeRecordStatus.Completed,
      store.now() - (count - at) * 5 * HOUR,
      JSON.stringify(hostGave),
      JSON.stringify(guestGave),
    );
    const deal = {
      take: { items: hostGave },
      give: { items: guestGave },
      reason: 'trade',
      key: `trade:${id}`,
    };
    if (store.ledger.swap(host, guest, deal) !== 'done')
      throw new Error('The players of this scene have too few fidgets for their earlier trades.');
  }
}
