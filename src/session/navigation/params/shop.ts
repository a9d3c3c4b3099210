export type ShopParams = {
  /** Without a product, the first that the player may still buy. */
  Promotion: { storeProductId?: string } | undefined;
};
