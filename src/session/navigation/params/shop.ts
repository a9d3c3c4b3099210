export type ShopParams = {
  /** Without a `storeProductId`, the screen shows the first product that the player may still buy. */
  Promotion: { storeProductId?: string } | undefined;
};
