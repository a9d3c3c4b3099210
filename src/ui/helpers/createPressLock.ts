/**
 * Lets one press through and drops those that follow within `lockMs`; so a double tap acts once. An action that
 * answers a promise also keeps the lock until it is settled.
 */
export function createPressLock(lockMs: number) {
  let isLocked = false;
  return (action: () => unknown): boolean => {
    if (isLocked) return false;
    isLocked = true;
    const pause = new Promise((resolve) => setTimeout(resolve, lockMs));
    const unlock = () => (isLocked = false);
    try {
      void Promise.allSettled([pause, action()]).then(unlock);
    } catch (error) {
      void pause.then(unlock);
      throw error;
    }
    return true;
  };
}
