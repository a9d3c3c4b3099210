export { IapContextProvider } from './crediting/IapContextProvider';
export { ShopOverlay } from './ShopOverlay';
export * from './shopTabs';
