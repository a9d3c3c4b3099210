import { useEffect, useState, type ReactNode } from 'react';
import { billing } from '@/platform/billing';
import { navigationRef, useAuth } from '@/session';
import { BusyOverlay } from '@/ui';
import { buyingScreen } from './buyingScreen';
import { handlePurchase, tellPurchaseFailure } from './handlePurchase';
import { PurchaseQueue } from './PurchaseQueue';

/** Credits what players buy in the phone's store, whatever screen is open, also what was not credited before the app closed. */
export function IapContextProvider({ children }: { children: ReactNode }) {
  const hasProducts = useAuth((state) => state.products.length > 0);
  const isSignedIn = useAuth((state) => state.userInfo.uid !== 0);
  const [isLoadingIap, setIsLoadingIap] = useState(false);
  const handleBusy = (isBusy: boolean) => setIsLoadingIap(isBusy && buyingScreen.get().isInFront());
  const [queue] = useState(() => new PurchaseQueue(handlePurchase, handleBusy));
  // A player who opens another screen need not wait there.
  useEffect(() => navigationRef.addListener('state', () => setIsLoadingIap(false)), []);
  useEffect(() => {
    if (!hasProducts || !isSignedIn) return;
    const endings = [
      billing.onPurchase((purchase) => void queue.add(purchase)),
      billing.onPurchaseFailure(({ cancelled }) => {
        if (!cancelled) tellPurchaseFailure();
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
