import type { StoreProduct } from '@/api/shop/records';
import { alert } from '@/platform/alert';
import { billing } from '@/platform/billing';
import { device } from '@/platform/device';
import { pauseExecution } from '@/platform/pauseExecution';
import { auth } from './store';

/** How long a login waits for the phone's store, which may never answer. */
const LONGEST_STORE_WAIT_MS = 8000;

async function askStore(products: StoreProduct[]) {
  if (device.isIos) billing.clearCaches().catch(() => {});
  if (!(await billing.connect())) {
    alert('could not init iap info');
    return;
  }
  if (device.isAndroid) await billing.flushFailedPurchases();
  const details = await billing.getProducts(products.map((product) => product.storeProductId));
  const prices = new Map(details.map((detail) => [detail.storeProductId, detail.localizedPrice]));
  auth.setState({
    products: products.flatMap((product) => {
      const localizedPrice = prices.get(product.storeProductId);
      return localizedPrice === undefined ? [] : [{ ...product, localizedPrice }];
    }),
  });
}

let offered: StoreProduct[] = [];

/** Offers those of the products that the phone's store knows, with its prices. Never fails: without them the app goes on. */
export async function setUpStoreProducts(products: StoreProduct[]) {
  offered = products;
  const asked = askStore(products).catch((error: unknown) =>
    console.log("The store's products could not be set up:", error),
  );
  await Promise.race([asked, pauseExecution(LONGEST_STORE_WAIT_MS)]);
}

/** Asks the store again, for a player who finds the shop empty because the store had not answered. */
export const askStoreAgain = () => setUpStoreProducts(offered);
