import { RaffleReplyStatus } from '../../../../src/api/secondAnniversary/records.ts';
import { CONSOLATION } from '../../../content/index.ts';
import type { Store } from '../../../store/Store.ts';

/** Gives the player the present in the reply to a postcard. Returns false if there is none yet, or none any more. */
export function givePresent(store: Store, uid: number, postcard: number): boolean {
  const reply = openReply(store, uid, postcard);
  if (!reply) return false;
  const give = reply.isWin === RaffleReplyStatus.WIN ? { items: [{ itemId: reply.itemId }] } : CONSOLATION;
  store.ledger.settle(uid, { give, reason: 'postcards', key: `postcard:${postcard}` });
  return true;
}

/** Marks a reply as opened. The caller has to give the present that came with it. */
export function openReply(store: Store, uid: number, postcard: number) {
  const reply = store.one<{ isWin: RaffleReplyStatus; itemId: number }>(
    `SELECT is_win AS isWin, i.item AS itemId FROM postcards p JOIN raffle_items i ON i.id = p.raffle_item
     WHERE p.id = ? AND p.uid = ? AND is_win IS NOT NULL AND is_paid = 0`,
    postcard,
    uid,
  );
  if (reply) store.run('UPDATE postcards SET is_paid = 1 WHERE id = ?', postcard);
  return reply;
}
