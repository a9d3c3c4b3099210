export { canPutMoreThanTen, canCancelTrade, isTradeOver, type TradeRoomState } from './room/TradeRoomState';
export { createEntries, unitsOf } from './room/tables';
export { TradeRoom } from './room/TradeRoom';
export type { TradeServices } from './room/TradeServices';
