/**
 * Lets one press through and drops those that follow within `lockMs`; so a double tap acts once. If the action returns a
 * promise, the lock also stays until that is settled.
 */
export function createPressLock(lockMs: number) {
  let locks = 0;
  const unlock = () => void (locks -= 1);
  return (action?: () => unknown): boolean => {
    if (locks > 0) return false;
    locks = 1;
    setTimeout(unlock, lockMs);
    const result = action?.();
    if (result instanceof Promise) {
      locks += 1;
      result.then(unlock, unlock);
    }
    return true;
  };
}
