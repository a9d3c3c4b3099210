export { countOwned } from './countOwned';
export { useItemsLeft } from './useItemsLeft';
export { useTrade, useTradeRoom } from './useTradeRoom';
