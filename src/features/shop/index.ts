export { ShopOverlay } from './ShopOverlay';
export * from './shopTabs';
