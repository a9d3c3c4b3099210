import { TradeStatus } from '@/api/trades/records';
import { refreshBelongings } from '@/session';

/** For when a table is left, on whatever way: what was given away must not be offered again. */
export function refreshAfterTrade(tradeStatus: TradeStatus) {
  if (tradeStatus >= TradeStatus.Calculating) refreshBelongings();
}
