import { ShopRefusal, type ShopEndpoints } from '../../../src/api/shop/records.ts';
import { popPacks } from '../../content/shop/storeProducts.ts';
import { endpointsOf } from '../../frame/endpoint.ts';
import { refuse } from '../../frame/refuse.ts';
import { count, id } from '../../frame/request.ts';

const endpoint = endpointsOf<ShopEndpoints>();

/** The packs of POP that players buy with cubes. */
export const pops = [
  endpoint('GET /shop/popList', {
    run: ({ player }) => ({ popList: popPacks(player.regionCode) }),
  }),

  endpoint.idempotent('POST /shop/buyPopV2', {
    request: { popId: id(), price: count().optional() },
    run: ({ store, player, request }) => {
      const pack =
        popPacks(player.regionCode).find((one) => one.id === request.popId) ?? refuse(ShopRefusal.NOT_SOLD);
      if (request.price !== undefined && request.price !== pack.price) refuse(ShopRefusal.NEW_PRICE);
      const paid = store.ledger.settle(player.uid, {
        take: { cube: pack.price },
        give: { pop: pack.amount },
        reason: 'shop',
      });
      if (paid !== 'done') refuse(ShopRefusal.TOO_FEW_CUBES);
    },
  }),
];
