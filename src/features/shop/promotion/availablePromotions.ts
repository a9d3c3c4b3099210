import type { Auth, OfferedProduct } from '@/session';
import { kindOf } from '../crediting/creditPurchase';

type Offers = Pick<Auth, 'products' | 'homeData' | 'productPurchaseList'>;

/** The promotions that the player may still buy. */
export const availablePromotions = ({ products, homeData, productPurchaseList }: Offers): OfferedProduct[] =>
  products.filter(
    ({ id, storeProductId }) =>
      kindOf(storeProductId) === 'promo' &&
      homeData.shop.promoItems.includes(id) &&
      !productPurchaseList.includes(id),
  );
