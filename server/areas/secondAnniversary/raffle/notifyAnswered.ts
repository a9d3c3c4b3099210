import { itemById, textFor } from '../../../content/index.ts';
import type { Store } from '../../../store/Store.ts';
import { notifyPlayer } from '../../shared/notifyPlayer.ts';
import { currentEvents } from '../../shared/currentEvents.ts';

const TITLE = { ko: '의 답장이 왔어요! 🎁', en: ' wrote back! 🎁' };
const BODY = { ko: '‘내 엽서’에서 열어 보세요.', en: 'Open it in “My cards”.' };
const URL = 'zumple://FourthAnniversary?screen=Raffle';

/**
 * Tells the sender of a postcard that the fidget has written back, if the party is still on: only there replies can be read.
 */
export function notifyAnswered(store: Store, postcard: number): void {
  const answered = store.one<{ uid: number; item: number; region: string }>(
    `SELECT p.uid, i.item, player.region FROM postcards p
     JOIN raffle_items i ON i.id = p.raffle_item JOIN players player ON player.uid = p.uid WHERE p.id = ?`,
    postcard,
  );
  if (!answered) return;
  const { uid, item, region } = answered;
  const fidget = itemById(item, region, store.now());
  if (!fidget || !currentEvents(store, { regionCode: region }).includes('fourthAnniversary')) return;
  notifyPlayer(store, { to: uid, title: `${fidget.name}${textFor(TITLE, region)}`, body: BODY, url: URL });
}
