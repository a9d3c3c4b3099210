import { TradeStatus } from '@/api/trades/records';
import { getUserInfo, getUserItemCounts } from '@/session';

/** For when a table is left, on whatever way: what was given away must not be offered again. */
export function refreshAfterTrade(tradeStatus: TradeStatus) {
  if (tradeStatus < TradeStatus.Calculating) return;
  Promise.all([getUserInfo(), getUserItemCounts()]).catch((error: unknown) =>
    console.log('What the trade changed is not shown yet:', error),
  );
}
