export { AnimatedItemList } from './AnimatedItemList';
export { MyItemList } from './MyItemList';
export { useItemSelection } from './useItemSelection';
