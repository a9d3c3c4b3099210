export { AnimatedItemList } from './AnimatedItemList';
export { MyItemList } from './MyItemList';
export { toItemMap } from './selection';
export { useItemSelection } from './useItemSelection';
