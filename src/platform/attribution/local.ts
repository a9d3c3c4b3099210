import { log } from '../log';
import type { Attribution } from './contract';

export const attribution: Attribution = {
  trackEvent: (category, options = {}) => log('attribution', category, options),
  setUser: ({ ID }) => log('attribution', 'setUser', ID === undefined ? {} : { ID }),
  startInAppPurchaseTracking: () => log('attribution', 'startInAppPurchaseTracking'),
};
