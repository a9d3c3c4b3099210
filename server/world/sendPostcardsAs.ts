import { runningRaffle } from '../areas/secondAnniversary/raffle/raffles.ts';
import { sendPostcard } from '../areas/secondAnniversary/raffle/sendPostcard.ts';
import { textFor } from '../content/index.ts';
import { DAY } from '../store/Clock.ts';
import type { Store } from '../store/Store.ts';

const written = [
  { ko: '우리 집에 오면 매일 간식 줄게!', en: 'Snacks every day if you live with me!', daysAgo: 9, isWin: 1 },
  { ko: '별 보러 같이 갈래?', en: 'Want to look at the stars with me?', daysAgo: 10, isWin: 0 },
  { ko: '오늘도 네 생각을 했어.', en: 'I thought of you again today.', daysAgo: 1, isWin: null },
];

/** Sends three postcards in the player's name: one that has won, one that has not, and one whose round still runs. */
export function sendPostcardsAs(store: Store, uid: number, regionCode: string): void {
  const running = runningRaffle(store).id;
  for (const { daysAgo, isWin, ...words } of written) {
    const raffle = isWin === null ? running : running - 1;
    const item = store.one<{ id: number }>('SELECT id FROM raffle_items WHERE raffle = ?', raffle);
    const postcard = sendPostcard(store, uid, {
      raffle,
      raffleItem: item?.id ?? 0,
      // The postal number on the card.
      number: 39_174_286 + daysAgo,
      message: textFor(words, regionCode),
      at: store.now() - daysAgo * DAY,
    });
    store.run('UPDATE postcards SET is_win = ? WHERE id = ?', isWin, postcard);
  }
}
