export { countOwned } from './countOwned';
export { refreshAfterTrade } from './refreshAfterTrade';
export { useItemsLeft } from './useItemsLeft';
export { useTrade, useTradeRoom } from './useTradeRoom';
