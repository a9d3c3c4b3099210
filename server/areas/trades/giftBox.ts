import { TradeRecordStatus, type GiftBox } from '../../../src/api/trades/records.ts';
import { isKoreanEdition } from '../../../src/platform/locale/contract.ts';
import { draw, giftBox, itemById, textFor } from '../../content/index.ts';
import type { Player } from '../../frame/Player.ts';
import type { Store } from '../../store/Store.ts';
import { claimDailyReward } from '../shared/claimDailyReward.ts';
import type { Trade } from './trades.ts';

const NO_GIFT = 200;

/**
 * Sometimes gives the player a present after a trade. Each trade gives each player one chance, up to a daily limit, and a
 * lower one with the same partner.
 */
export function openGiftBox(
  store: Store,
  player: Player,
  trade: Trade,
): Partial<GiftBox> & { statusCode: number } {
  if (trade.status !== TradeRecordStatus.Completed || !isKoreanEdition(player.regionCode))
    return { statusCode: NO_GIFT };
  const key = `gift-box:${trade.id}`;
  const partner = trade.host === player.uid ? trade.guest : trade.host;
  if (store.ledger.isSettled(player.uid, key) || !claimDailyReward(store, 'gift-box', player.uid, [partner]))
    return { statusCode: NO_GIFT };
  const gift = store.random() < giftBox.chance ? draw(store.random) : undefined;
  const outcome = store.ledger.settle(player.uid, {
    give: { items: gift ? [{ itemId: gift.id }] : [] },
    reason: 'gift box',
    key,
  });
  const itemGot = gift && outcome === 'done' && itemById(gift.id, player.regionCode, store.now());
  if (!itemGot) return { statusCode: NO_GIFT };
  const { sound, locked, unlocked, message } = giftBox;
  return {
    statusCode: 201,
    itemGot,
    sound,
    locked,
    unlocked,
    giftItemMessage: textFor(message, player.regionCode),
  };
}
