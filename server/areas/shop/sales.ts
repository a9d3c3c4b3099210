import type { UserProductSale } from '../../../src/api/shop/records.ts';
import { popSale } from '../../content/storeProducts.ts';
import type { Player } from '../../frame/Player.ts';
import { HOUR, koreanTime } from '../../store/Clock.ts';
import type { Store } from '../../store/Store.ts';

/** Starts the player's own sale; the shop shows the time that is left. */
export function startSale(store: Store, uid: number): void {
  store.run('INSERT INTO sales (uid, sale, created_at) VALUES (?, ?, ?)', uid, popSale('').id, store.now());
}

export function salesOf(store: Store, { uid, regionCode }: Player): UserProductSale[] {
  const productSale = popSale(regionCode);
  return store
    .all<{ id: number; purchasedCount: number; createdAt: number }>(
      'SELECT id, bought AS purchasedCount, created_at AS createdAt FROM sales WHERE uid = ? AND created_at > ? ORDER BY id',
      uid,
      store.now() - productSale.durationHour * HOUR,
    )
    .map((sale) => ({ ...sale, createdAt: koreanTime(sale.createdAt), productSale }));
}
