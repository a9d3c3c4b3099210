export { ItemBottomSheet } from './ItemBottomSheet';
