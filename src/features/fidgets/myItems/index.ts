export { AnimatedItemList } from './AnimatedItemList';
export type { ItemsAway } from './itemsLeft';
export { MyItemList } from './MyItemList';
export { useStripItems } from './useStripItems';
