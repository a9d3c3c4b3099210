import type { Unsubscribe } from './Unsubscribe';

/** Calls `act` whenever the player comes back to the page, and when a lost connection is back. */
export function onReturn(act: () => void): Unsubscribe {
  const handleChange = () => {
    if (document.visibilityState === 'visible') act();
  };
  window.addEventListener('online', act);
  document.addEventListener('visibilitychange', handleChange);
  return () => {
    window.removeEventListener('online', act);
    document.removeEventListener('visibilitychange', handleChange);
  };
}
