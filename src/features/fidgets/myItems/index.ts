export { AnimatedItemList } from './AnimatedItemList';
export { MyItemList } from './MyItemList';
export { useStripItems } from './useStripItems';
