import { storeAccount } from '@/api/shop/records';
import { billing } from '@/platform/billing';
import { auth, rememberScreen } from '@/session';
import { useBusy } from '@/ui';
import { buyingScreen } from './crediting/buyingScreen';

/**
 * Whether a purchase in the phone's store is under way, and a function that starts one. `IapContextProvider` credits the
 * purchase and tells the player, also of a failure; `onPaid` is for what only the calling screen does.
 */
export function useStorePurchase() {
  const [isBuying, run] = useBusy((error) => console.log('The store sold nothing:', error));
  const buy = (storeProductId: string, onPaid?: () => void) =>
    run(async () => {
      buyingScreen.set(rememberScreen());
      await billing.requestPurchase(storeProductId, storeAccount(auth.getState().userInfo.uid));
      onPaid?.();
    });
  return [isBuying, buy] as const;
}
