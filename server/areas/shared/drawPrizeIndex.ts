import { pickIndex } from '../../content/chances.ts';
import { prizeGoods, type Prize } from '../../content/Prize.ts';
import type { Store } from '../../store/Store.ts';

/**
 * Draws a prize from a list and returns its index, or -1 when nothing is left. An avatar, shelf or sticker pack that
 * the player has already is never drawn.
 */
export function drawPrizeIndex(
  { ledger, random }: Pick<Store, 'ledger' | 'random'>,
  uid: number,
  prizes: readonly Prize[],
): number {
  const open = prizes.map((prize) => ({
    weight: ledger.canReceive(uid, prizeGoods(prize)) ? prize.weight : 0,
  }));
  return pickIndex(open, random);
}
