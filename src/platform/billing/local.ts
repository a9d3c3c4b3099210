import { createListeners } from '../createListeners';
import { API_URL } from '../settings';
import { storage } from '../storage';
import type { Billing, Purchase, PurchaseFailure } from './contract';
import { createPurchaseReports } from './createPurchaseReports';
import { describeProduct } from './describeProduct';
import { shownOffer } from './shownOffer';

/** The storage key of the purchases that are paid for, but not credited yet. */
const OPEN_PURCHASES = 'store.openPurchases';

const purchases = createPurchaseReports();
const failures = createListeners<[PurchaseFailure]>();

async function readOpenPurchases(): Promise<Purchase[]> {
  return JSON.parse((await storage.getItem(OPEN_PURCHASES)) ?? '[]') as Purchase[];
}

const saveOpenPurchases = (open: Purchase[]) => storage.setItem(OPEN_PURCHASES, JSON.stringify(open));

/** The back end signs the receipt, and checks the signature before it credits the purchase. */
async function pay(storeProductId: string, account: string): Promise<Purchase> {
  const reply = await fetch(`${API_URL}/store/receipt`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ storeProductId, account }),
  });
  const { receipt, transactionId, transactionDate } = (await reply.json()) as Partial<Purchase>;
  if (!reply.ok || !receipt) throw new Error('the store gave no receipt');
  return {
    storeProductId,
    receipt,
    transactionId,
    transactionDate: transactionDate ?? Date.now(),
    account,
    state: 'purchased',
  };
}

/** A store to play with: nothing costs money, all else runs as in a phone's store. */
export const billing: Billing = {
  async connect() {
    purchases.setUnreported(await readOpenPurchases());
    return true;
  },
  disconnect: async () => purchases.setUnreported([]),
  flushFailedPurchases: async () => undefined,
  clearCaches: async () => undefined,
  async getProducts(storeProductIds) {
    return storeProductIds.flatMap((storeProductId) => {
      const product = describeProduct(storeProductId);
      return product ? [{ storeProductId, localizedPrice: product.localizedPrice }] : [];
    });
  },
  requestPurchase(storeProductId, account) {
    return new Promise((resolve, reject) => {
      const fail = (failure: PurchaseFailure) => {
        shownOffer.set(null);
        failures.tell(failure);
        reject(new Error(failure.message));
      };
      const product = describeProduct(storeProductId);
      if (!product) return fail({ cancelled: false, message: 'unknown product' });
      if (shownOffer.get()) return reject(new Error('another purchase is open'));
      shownOffer.set({
        ...product,
        onCancel: () => fail({ cancelled: true, message: 'cancelled by the player' }),
        async onBuy() {
          try {
            const purchase = await pay(storeProductId, account);
            await saveOpenPurchases([...(await readOpenPurchases()), purchase]);
            shownOffer.set(null);
            resolve();
            purchases.tell(purchase);
          } catch (error) {
            fail({ cancelled: false, message: String(error) });
          }
        },
      });
    });
  },
  onPurchase: (listener) => purchases.add(listener),
  onPurchaseFailure: (listener) => failures.add(listener),
  async finishPurchase({ receipt }) {
    await saveOpenPurchases((await readOpenPurchases()).filter((open) => open.receipt !== receipt));
  },
};
