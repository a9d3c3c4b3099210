import { useMemo } from 'react';
import { useStore, type StoreApi } from 'zustand';
import { itemsLeft, type TradeRoomState } from '@/api/trades/protocol';
import { toItemMap } from '@/features/myItems';
import { useAuth } from '@/session';

/** A trade room, or a trade with a character. */
interface TableOwner {
  state: Pick<StoreApi<Pick<TradeRoomState, 'myTableItems'>>, 'getState' | 'getInitialState' | 'subscribe'>;
}

/** The player's fidgets without those on the table, as the strip and the pickers take them. */
export function useItemsLeft({ state }: TableOwner) {
  const owned = useAuth((state) => state.userItemCounts);
  const table = useStore(state, ({ myTableItems }) => myTableItems);
  return useMemo(() => {
    const myItems = itemsLeft(owned, table);
    return { myItems, tradeUserInventoryMap: toItemMap(myItems) };
  }, [owned, table]);
}
