import type { BasicUserInfo } from '@/api/records';
import type { RoomEvent, RoomType } from '@/api/rooms/records';
import type { TradeLogEntry } from '@/api/trades/records';

export type TradeParams = {
  Trade: { tradeRoomId?: number; title?: string; roomType?: RoomType } | undefined;
  TradeLog: { gameId?: number; isDark?: boolean } | undefined;
  TradeLogDetail: { log?: TradeLogEntry } | undefined;
  EventTrade:
    { roomEvent?: RoomEvent; title?: string; eventHostUser?: BasicUserInfo; isReset?: boolean } | undefined;
};
