export { countForTrade } from './countForTrade';
export { useItemsLeft } from './useItemsLeft';
export { useTradeWhileOpen } from './useTradeWhileOpen';
export { useTrade, useTradeRoom } from './useTradeRoom';
