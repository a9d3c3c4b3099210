export type { Purchase, PurchaseFailure } from './contract';
export { billing } from './local';
