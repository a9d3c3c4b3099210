import type { ShopEndpoints } from '../../../src/api/shop/records.ts';
import { promotions, storeProducts } from '../../content/storeProducts.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import type { Player } from '../../frame/Player.ts';
import { refuse } from '../../frame/refuse.ts';
import { text, whole } from '../../frame/request.ts';
import type { Goods } from '../../store/Goods.ts';
import type { Store } from '../../store/Store.ts';
import { readReceipt, claimReceipt } from '../storefront.ts';

const endpoint = endpointsOf<ShopEndpoints>();

const NO_RECEIPT = 400;
const CREDITED_BEFORE = 521;
const receipt = text(1000);

/** Purchases made in the phone's store. The receipt alone decides what is credited, and to whom only once. */
export const purchases = [
  endpoint('POST /shop/buyCube', {
    request: { receipt },
    run: ({ store, player, request }) => credit(store, player, request.receipt, 'cube'),
  }),

  endpoint('POST /shop/buyPop', {
    request: { receipt, productSaleId: whole(-1, Number.MAX_SAFE_INTEGER).default(-1) },
    run: ({ store, player, request }) => {
      credit(store, player, request.receipt, 'pop');
      store.run(
        'UPDATE sales SET bought = bought + 1 WHERE uid = ? AND sale = ?',
        player.uid,
        request.productSaleId,
      );
    },
  }),

  endpoint('POST /shop/buyPromo', {
    request: { receipt },
    run: ({ store, player, request }) => credit(store, player, request.receipt, 'promo'),
  }),
];

function credit(store: Store, player: Player, signed: string, kind: 'cube' | 'pop' | 'promo'): void {
  const paid = readReceipt(store, signed) ?? refuse(NO_RECEIPT);
  if (!paid.storeProductId.startsWith(kind)) refuse(NO_RECEIPT);
  const goods = goodsOf(paid.storeProductId, kind) ?? refuse(NO_RECEIPT);
  if (!claimReceipt(store, player.uid, paid)) refuse(CREDITED_BEFORE);
  store.ledger.settle(player.uid, { give: goods, reason: 'purchase', key: `receipt:${paid.transactionId}` });
}

function goodsOf(storeProductId: string, kind: 'cube' | 'pop' | 'promo'): Goods | undefined {
  if (kind === 'promo') return promotions[storeProductId];
  const product = storeProducts('').find((one) => one.storeProductId === storeProductId);
  return product && { [kind]: product.amount };
}
