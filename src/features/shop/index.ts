export { IapContextProvider } from './crediting/IapContextProvider';
export { offerPromotion } from './promotion/offerPromotion';
export { ShopOverlay } from './ShopOverlay';
export * from './shopTabs';
