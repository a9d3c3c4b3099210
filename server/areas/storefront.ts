import type { Endpoint } from '../../src/api/records.ts';
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { endpointsOf } from '../frame/endpoint.ts';
import { text } from '../frame/request.ts';
import type { Store } from '../store/Store.ts';

interface StoreEndpoints {
  /** What a phone's store would give its player after the payment. */
  'POST /store/receipt': Endpoint<
    { storeProductId: string },
    { receipt: string; transactionId: string; transactionDate: number }
  >;
}

const endpoint = endpointsOf<StoreEndpoints>();

/** The stand-in for a phone's store: it sells everything for nothing, but only it can sign a receipt. */
export const storefront = [
  endpoint('POST /store/receipt', {
    access: 'anyone',
    request: { storeProductId: text(100).regex(/^\w+$/) },
    run: ({ store, request }) => {
      const transactionId = randomBytes(12).toString('hex');
      const content = `${request.storeProductId}.${transactionId}`;
      return { receipt: `${content}.${sign(store, content)}`, transactionId, transactionDate: store.now() };
    },
  }),
];

export interface Receipt {
  storeProductId: string;
  transactionId: string;
}

/** What was paid for, nothing when this store did not write the receipt. */
export function readReceipt(store: Store, receipt: string): Receipt | undefined {
  const [storeProductId = '', transactionId = '', signature = ''] = receipt.split('.');
  const expected = Buffer.from(sign(store, `${storeProductId}.${transactionId}`));
  const given = Buffer.from(signature);
  return given.length === expected.length && timingSafeEqual(given, expected)
    ? { storeProductId, transactionId }
    : undefined;
}

/** Marks a receipt as credited; false when somebody has had the goods for it already. */
export function claimReceipt(store: Store, uid: number, { storeProductId, transactionId }: Receipt): boolean {
  const sql = 'INSERT OR IGNORE INTO purchases (transaction_id, uid, product, at) VALUES (?, ?, ?, ?)';
  return store.run(sql, transactionId, uid, storeProductId, store.now()).changes === 1;
}

function sign(store: Store, content: string): string {
  let key = store.setting('receipt-key');
  if (!key) store.setSetting('receipt-key', (key = randomBytes(32).toString('hex')));
  return createHmac('sha256', key).update(content).digest('hex');
}
