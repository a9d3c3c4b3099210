import { useMemo } from 'react';
import { itemsLeft, type TradeRoom } from '@/api/trades/protocol';
import { toItemMap } from '@/features/myItems';
import { useAuth } from '@/session';
import { useTrade } from './useTradeRoom';

/** The player's fidgets without those on the table, as the strip and the pickers take them. */
export function useItemsLeft(room: TradeRoom) {
  const owned = useAuth((state) => state.userItemCounts);
  const table = useTrade(room, (state) => state.myTableItems);
  return useMemo(() => {
    const myItems = itemsLeft(owned, table);
    return { myItems, tradeUserInventoryMap: toItemMap(myItems) };
  }, [owned, table]);
}
