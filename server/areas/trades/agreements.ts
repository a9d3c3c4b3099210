import type { TradeTableEntry } from '../../../src/api/trades/records.ts';
import { BadRequest } from '../../frame/refuse.ts';
import type { Store } from '../../store/Store.ts';
import { offersText } from './tableTexts.ts';
import type { Trade } from './trades.ts';

/**
 * Saves what a player agrees to: all that both players have put on their tables. `turn` grows with each change of the
 * player's agreement; requests without it count in the order in which they arrive.
 */
export function agree(
  store: Store,
  trade: Trade,
  uid: number,
  entries: readonly TradeTableEntry[],
  turn?: number,
): void {
  const ofSide = (side: number) => entries.filter((entry) => entry.uid === side);
  const [own, others] = [ofSide(uid), ofSide(uid === trade.host ? trade.guest : trade.host)];
  if (own.length === 0 || others.length === 0 || own.length + others.length < entries.length)
    throw new BadRequest(400, 'a trade has two tables with something on each');
  if (!store.ledger.has(uid, { items: own }))
    throw new BadRequest(409, 'more on the table than the player has');
  save(store, trade.id, uid, offersText(entries), turn);
}

export function takeBack(store: Store, trade: Trade, uid: number, turn?: number): void {
  save(store, trade.id, uid, null, turn);
}

/** What both agreed to, if it is the same. */
export function commonAgreement(store: Store, { id }: Trade): string | undefined {
  const [one, other] = store.all<{ tables: string | null }>(
    'SELECT tables FROM agreements WHERE trade = ?',
    id,
  );
  return one?.tables && one.tables === other?.tables ? one.tables : undefined;
}

/** Ignores a request whose `turn` is older than the stored one: a later request has overtaken it. */
function save(store: Store, trade: number, uid: number, tables: string | null, turn?: number): void {
  store.run(
    `INSERT INTO agreements (trade, uid, turn, tables) VALUES (?1, ?2, coalesce(?3, 0), ?4)
     ON CONFLICT DO UPDATE SET turn = coalesce(?3, turn), tables = excluded.tables WHERE ?3 IS NULL OR ?3 >= turn`,
    trade,
    uid,
    turn ?? null,
    tables,
  );
}
