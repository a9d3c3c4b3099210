import { useStore } from 'zustand';
import { ItemsAPI } from '@/api/items';
import { RoomsAPI } from '@/api/rooms';
import { TradesAPI } from '@/api/trades';
import { auth } from '@/session';
import { countForTrade, useTradeWhileOpen } from '../state';
import { EventTrade, type EventTradeState } from './EventTrade';

const services = { rooms: RoomsAPI, trades: TradesAPI, items: ItemsAPI, countOf: countForTrade };

/** A trade with a character of the game, for as long as the screen is there. */
export function useEventTrade(roomEventId: number): EventTrade {
  return useTradeWhileOpen(
    () => new EventTrade({ roomEventId, uid: auth.getState().userInfo.uid, services }),
  );
}

/** One value of the trade's state. */
export const useEventState = <T>(trade: EventTrade, select: (state: EventTradeState) => T): T =>
  useStore(trade.state, select);
