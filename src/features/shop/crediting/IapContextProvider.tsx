import { useEffect, useState, type ReactNode } from 'react';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { billing, type Purchase } from '@/platform/billing';
import { getUserInfo, getUserItemCounts, useAuth } from '@/session';
import { BusyOverlay } from '@/ui';
import { creditPurchase, kindOf } from './creditPurchase';
import { PurchaseQueue } from './PurchaseQueue';

const showFailure = () => alert(i18n.t('PurchaseFailed'), i18n.t('PurchaseFailedMessage'));

/** What has been paid must not look unpaid because the balance could not be read just now. */
const refresh = (load: () => Promise<void>) =>
  load().catch((error: unknown) => console.log('The session was not refreshed after a purchase:', error));

async function handlePurchase(purchase: Purchase) {
  try {
    const credited = await creditPurchase(purchase);
    await billing.finishPurchase(purchase);
    if (credited === 'before') return;
    const kind = kindOf(purchase.storeProductId);
    await Promise.all([refresh(getUserInfo), kind === 'promo' && refresh(getUserItemCounts)]);
    alert(i18n.t(kind === 'pop' ? 'PurchasePopSucceeded' : 'AlreadyPurchased'));
  } catch (error) {
    console.log('A purchase was not credited:', error);
    showFailure();
  }
}

/** Credits what players buy in the phone's store, whatever screen is open, also purchases left over from last time. */
export function IapContextProvider({ children }: { children: ReactNode }) {
  const hasProducts = useAuth((state) => state.products.length > 0);
  const isSignedIn = useAuth((state) => state.userInfo.uid !== 0);
  const [isLoadingIap, setIsLoadingIap] = useState(false);
  const [queue] = useState(() => new PurchaseQueue(handlePurchase, setIsLoadingIap));
  useEffect(() => {
    if (!hasProducts || !isSignedIn) return;
    const endings = [
      billing.onPurchase((purchase) => void queue.add(purchase)),
      billing.onPurchaseFailure(({ cancelled }) => {
        if (!cancelled) showFailure();
      }),
    ];
    return () => endings.forEach((end) => end());
  }, [hasProducts, isSignedIn, queue]);
  return (
    <>
      {children}
      <BusyOverlay isVisible={isLoadingIap} dimming={0.8} />
    </>
  );
}
