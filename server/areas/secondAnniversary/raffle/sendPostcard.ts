import { koreanDay } from '../../../store/Clock.ts';
import type { Store } from '../../../store/Store.ts';

interface NewPostcard {
  raffle: number;
  raffleItem: number;
  /** The postal number on the card. */
  number: number;
  message: string;
  /** When it was sent: now, unless `server/world` prepares a player with older postcards. */
  at?: number;
}

// Every player's postcard has a message: `message IS NOT NULL` only lets SQLite use the index `postcards_by_day`.
export const hasSentToday = (store: Store, uid: number): boolean =>
  store.one(
    'SELECT 1 FROM postcards WHERE uid = ? AND day = ? AND message IS NOT NULL',
    uid,
    koreanDay(store.now()),
  ) !== undefined;

/** Returns the postcard's id, or 0 if the raffle doesn't have this fidget. */
export function sendPostcard(
  store: Store,
  uid: number,
  { raffle, raffleItem, number, message, at = store.now() }: NewPostcard,
): number {
  const { changes, id } = store.run(
    `INSERT INTO postcards (uid, raffle_item, number, message, at, day)
     SELECT ?, id, ?, ?, ?, ? FROM raffle_items WHERE id = ? AND raffle = ?`,
    uid,
    number,
    message,
    at,
    koreanDay(at),
    raffleItem,
    raffle,
  );
  return changes === 1 ? id : 0;
}
