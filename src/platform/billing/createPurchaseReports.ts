import { createListeners } from '../createListeners';
import type { Unsubscribe } from '../Unsubscribe';
import type { Purchase } from './contract';

/** Tells purchases. Those that an earlier connection left open come one by one, each when the last is finished. */
export function createPurchaseReports() {
  const listeners = createListeners<[Purchase]>();
  let unreported: Purchase[] = [];
  let isReporting = false;

  function reportNext() {
    if (isReporting || !unreported.length || !listeners.hasAny()) return;
    isReporting = true;
    // The listener is being registered: its owner must know of it before it hears anything.
    setTimeout(() => {
      isReporting = false;
      if (!listeners.hasAny()) return;
      const next = unreported.shift();
      if (next) listeners.tell(next);
    });
  }

  return {
    tell: listeners.tell,
    reportNext,
    setUnreported(purchases: Purchase[]) {
      unreported = purchases;
      reportNext();
    },
    add(listener: (purchase: Purchase) => void): Unsubscribe {
      const remove = listeners.add(listener);
      reportNext();
      return remove;
    },
  };
}
