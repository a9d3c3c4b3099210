import {
  endConnection,
  ErrorCode,
  fetchProducts,
  finishTransaction,
  getAllTransactionsIOS,
  getAvailablePurchases,
  initConnection,
  purchaseErrorListener,
  purchaseUpdatedListener,
  requestPurchase,
} from 'expo-iap';
import type { Purchase as StoreRecord } from 'expo-iap';
import { Platform } from 'react-native';
import { createListeners } from '../createListeners';
import type { Billing, Purchase, PurchaseFailure } from './contract';
import { createPurchaseReports } from './createPurchaseReports';

const STATES = { purchased: 'purchased', pending: 'pending', unknown: 'unspecified' } as const;

/** The player thought better of it, or a parent is asked first: then it comes like any other purchase, perhaps days later. */
const NO_FAILURES: readonly string[] = [ErrorCode.UserCancelled, ErrorCode.DeferredPayment];

const accountOf = (record: StoreRecord) =>
  ('appAccountToken' in record && record.appAccountToken) ||
  ('obfuscatedAccountIdAndroid' in record && record.obfuscatedAccountIdAndroid) ||
  undefined;

const toPurchase = (record: StoreRecord): Purchase => ({
  storeProductId: record.productId,
  transactionId: record.transactionId ?? undefined,
  transactionDate: record.transactionDate,
  receipt: record.purchaseToken ?? '',
  account: accountOf(record),
  state: STATES[record.purchaseState],
});

/** A receipt can be signed anew, so it names a purchase only where the store gives no number. */
const keyOf = ({ transactionId, receipt }: Purchase) => transactionId ?? receipt;

/**
 * What has been paid for but not finished. An iPhone lists it apart, too, but without the signature that the back end checks;
 * in the list of everything are no goods of ours that are finished, save those whose money the player has had back.
 */
const findOpen = async (): Promise<StoreRecord[]> =>
  Platform.OS === 'ios'
    ? (await getAllTransactionsIOS()).filter(({ revocationDateIOS }) => !revocationDateIOS)
    : getAvailablePurchases();

/** The store of the phone: paid, but not finished, means that it tells the purchase again after the next start. */
export function createPhoneBilling(): Billing {
  const purchases = createPurchaseReports();
  const failures = createListeners<[PurchaseFailure]>();
  /** The store finishes only its own records. */
  const records = new Map<string, StoreRecord>();
  let sheet: { resolve: () => void; reject: (error: Error) => void } | undefined;

  const remember = (record: StoreRecord) => {
    const purchase = toPurchase(record);
    records.set(keyOf(purchase), record);
    return purchase;
  };

  function fail({ code, message = 'the store refused' }: { code?: string; message?: string }) {
    const open = sheet;
    // The store tells a failure twice: as an event, and to the one who asked.
    if (!open) return;
    sheet = undefined;
    failures.tell({ cancelled: !!code && NO_FAILURES.includes(code), message });
    open.reject(new Error(message));
  }

  purchaseErrorListener(fail);
  purchaseUpdatedListener((record) => {
    const known = records.get(keyOf(toPurchase(record)));
    const purchase = remember(record);
    const open = sheet;
    sheet = undefined;
    // Cash is paid later, at a counter: an offer that can be bought once must not be gone by then.
    if (record.purchaseState === 'pending') open?.reject(new Error('the payment is pending'));
    else open?.resolve();
    // What the last start left open is told one by one; the store also tells it by itself.
    if (open || known?.purchaseState !== record.purchaseState) purchases.tell(purchase);
  });

  return {
    async connect() {
      if (!(await initConnection())) return false;
      purchases.setUnreported((await findOpen()).map(remember));
      return true;
    },
    async disconnect() {
      purchases.setUnreported([]);
      await endConnection();
    },
    // A purchase that is still open is told after connecting; consuming it here would lose what was paid for.
    flushFailedPurchases: async () => undefined,
    clearCaches: async () => undefined,
    async getProducts(storeProductIds) {
      const products = (await fetchProducts({ skus: storeProductIds, type: 'in-app' })) ?? [];
      return products.map(({ id, displayPrice }) => ({ storeProductId: id, localizedPrice: displayPrice }));
    },
    requestPurchase(storeProductId, account) {
      return new Promise((resolve, reject) => {
        if (sheet) return reject(new Error('another purchase is open'));
        sheet = { resolve, reject };
        const request = {
          apple: { sku: storeProductId, appAccountToken: account },
          google: { skus: [storeProductId], obfuscatedAccountId: account },
        };
        requestPurchase({ type: 'in-app', request }).catch(fail);
      });
    },
    onPurchase: (listener) => purchases.add(listener),
    onPurchaseFailure: (listener) => failures.add(listener),
    async finishPurchase(purchase) {
      const record = records.get(keyOf(purchase));
      if (!record) throw new Error('the store does not know this purchase');
      await finishTransaction({ purchase: record, isConsumable: true });
      records.delete(keyOf(purchase));
    },
  };
}
