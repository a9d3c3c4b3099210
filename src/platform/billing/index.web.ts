export type { Billing, Purchase, PurchaseFailure, StoreDetails } from './contract';
export { billing } from './local';
