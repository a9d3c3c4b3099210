import { createValue } from '../createValue';
import type { ProductDescription } from './describeProduct';

export interface Offer extends ProductDescription {
  /** Settles when the purchase has been paid for, or has failed. */
  onBuy: () => Promise<void>;
  onCancel: () => void;
}

/** What the purchase sheet offers at the moment. */
export const shownOffer = createValue<Offer | null>(null);
