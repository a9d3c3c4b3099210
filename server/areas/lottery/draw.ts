import type { LotteryPrize, PairDrawResult } from '../../../src/api/kuji/records.ts';
import { lotteryConsolation, lotteryPrizes } from '../../content/fidgets/lottery.ts';
import { lotteryPicture } from '../../content/pictures.ts';
import { prizeGoods } from '../../content/Prize.ts';
import type { Player } from '../../frame/Player.ts';
import type { Store } from '../../store/Store.ts';
import { drawPrizeIndex } from '../shared/drawPrizeIndex.ts';
import { announceWin } from '../shared/kujiWins.ts';

const PRIZE_COUNT = lotteryPrizes.length;

/** Draws a prize and gives it to the player, whose ticket the caller has already taken. */
export function drawLottery(store: Store, { uid, regionCode }: Player): PairDrawResult<LotteryPrize> {
  const place = drawPrizeIndex(store, uid, [...lotteryPrizes, lotteryConsolation]);
  const prize = lotteryPrizes[place] ?? lotteryConsolation;
  store.ledger.settle(uid, { give: prizeGoods(prize), reason: 'lottery' });
  if (place < PRIZE_COUNT) announceWin(store, uid, prize);
  const [first, second] = place < PRIZE_COUNT ? [place, place] : twoPlaces(store.random);
  return {
    firstDrawImage: lotteryPicture(first, 'half', regionCode),
    secondDrawImage: lotteryPicture(second, 'half', regionCode),
    drawResult: {
      nameImagePath: lotteryPicture(place, 'name', regionCode),
      textImagePath: lotteryPicture(place, 'grade', regionCode),
    },
  };
}

/** The indices of two different prizes: halves that do not match stand for the consolation prize. */
function twoPlaces(random: () => number): [number, number] {
  const first = Math.floor(random() * PRIZE_COUNT);
  return [first, (first + 1 + Math.floor(random() * (PRIZE_COUNT - 1))) % PRIZE_COUNT];
}
