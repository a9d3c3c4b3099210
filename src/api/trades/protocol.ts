export { canPutOverTen, canCancelTrade, isTradeOver, type TradeRoomState } from './room/TradeRoomState';
export { entriesOf, unitsOf } from './room/tables';
export { TradeRoom } from './room/TradeRoom';
export type { TradeServices } from './room/TradeServices';
