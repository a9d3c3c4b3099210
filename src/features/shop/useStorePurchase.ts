import { storeAccount } from '@/api/shop/records';
import { billing } from '@/platform/billing';
import { auth } from '@/session';
import { useBusy } from '@/ui';

/**
 * Whether the phone's store is selling something, and how to buy there. What was paid for is credited and told by
 * `IapContextProvider`, and so is a failure; `onPaid` is for what only the screen does.
 */
export function useStorePurchase() {
  const [isBuying, run] = useBusy((error) => console.log('The store sold nothing:', error));
  const buy = (storeProductId: string, onPaid?: () => void) =>
    run(async () => {
      await billing.requestPurchase(storeProductId, storeAccount(auth.getState().userInfo.uid));
      onPaid?.();
    });
  return [isBuying, buy] as const;
}
