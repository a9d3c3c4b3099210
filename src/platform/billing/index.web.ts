import type { Billing } from './contract';
import { billing as local } from './local';

export type { Purchase, PurchaseFailure } from './contract';

/** A release sells in the stores of phones. The local store's receipts are worth nothing there, so its browsers sell nothing. */
export const hasStore = process.env.EXPO_PUBLIC_BILLING !== 'store';

export const billing: Billing = hasStore ? local : { ...local, getProducts: async () => [] };
