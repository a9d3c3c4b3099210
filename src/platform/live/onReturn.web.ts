/** Calls `act` whenever the player or the network comes back. */
export function onReturn(act: () => void): void {
  window.addEventListener('online', act);
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible') act();
  });
}
