import type { Endpoint } from '../../src/api/records.ts';
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import { endpointsOf } from '../frame/endpoint.ts';
import { text } from '../frame/request.ts';
import type { Store } from '../store/Store.ts';

interface StoreEndpoints {
  /** What a phone's store would give its player after the payment. */
  'POST /store/receipt': Endpoint<
    { storeProductId: string; account: string },
    { receipt: string; transactionId: string; transactionDate: number }
  >;
}

const endpoint = endpointsOf<StoreEndpoints>();

/** The stand-in for a phone's store: it sells everything for nothing, but only it can sign a receipt. */
export const phoneStoreStandIn = [
  endpoint('POST /store/receipt', {
    access: 'anyone',
    request: {
      storeProductId: text(100).regex(/^\w+$/),
      account: text(64)
        .regex(/^[\w-]*$/)
        .default(''),
    },
    run: ({ store, request }) => {
      const transactionId = randomBytes(12).toString('hex');
      const content = [request.storeProductId, transactionId, request.account].join('.');
      return { receipt: `${content}.${sign(store, content)}`, transactionId, transactionDate: store.now() };
    },
  }),
];

export interface Receipt {
  storeProductId: string;
  transactionId: string;
  /** Who has paid: the player's `storeAccount`, made from the uid; empty if the app did not say. */
  account: string;
}

/** The content of a receipt; undefined if its signature is wrong. */
export function readReceipt(store: Store, receipt: string): Receipt | undefined {
  const [storeProductId = '', transactionId = '', account = '', signature = ''] = receipt.split('.');
  const expected = Buffer.from(sign(store, [storeProductId, transactionId, account].join('.')));
  const given = Buffer.from(signature);
  return given.length === expected.length && timingSafeEqual(given, expected)
    ? { storeProductId, transactionId, account }
    : undefined;
}

function sign(store: Store, content: string): string {
  let key = store.setting('receipt-key');
  if (!key) store.setSetting('receipt-key', (key = randomBytes(32).toString('hex')));
  return createHmac('sha256', key).update(content).digest('hex');
}
