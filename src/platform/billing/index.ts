import { chooseService } from '../chooseService';
import { billing as local } from './local';
import { createPhoneBilling } from './phone';

export type { Purchase, PurchaseFailure } from './contract';

const setting = {
  name: 'EXPO_PUBLIC_BILLING=store',
  isSet: process.env.EXPO_PUBLIC_BILLING === 'store',
};

/** False in the browsers of a release. */
export const hasStore = true;

export const billing = chooseService('billing', setting, createPhoneBilling, local);
