export { AnimatedItemList } from './AnimatedItemList';
export { MyItemList } from './MyItemList';
export { useItemsInStrip } from './useItemsInStrip';
