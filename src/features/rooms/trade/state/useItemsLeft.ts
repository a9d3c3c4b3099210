import { useStore, type StoreApi } from 'zustand';
import type { TradeRoomState } from '@/api/trades/protocol';
import { useStripItems } from '@/features/fidgets/myItems';

/** A trade room, or a trade with a character. */
interface TableOwner {
  state: Pick<StoreApi<Pick<TradeRoomState, 'myTableItems'>>, 'getState' | 'getInitialState' | 'subscribe'>;
}

/** The player's fidgets without those on the table, as the strip and the pickers take them. */
export const useItemsLeft = ({ state }: TableOwner) =>
  useStripItems(useStore(state, ({ myTableItems }) => myTableItems));
