export { AnimatedItemList } from './AnimatedItemList';
export { MyItemList } from './MyItemList';
export { useItemsWithout } from './useItemsWithout';
