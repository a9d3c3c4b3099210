import { useEffect, useEffectEvent } from 'react';

/**
 * Calls `onValue` with each new value that is not empty. A tab's parameters are a new object each time that a link opens the
 * tab, so `onValue` is called again even if the link is the same.
 */
export function useBottomTabParamListener<T>(watched: T, onValue: (value: NonNullable<T>) => void) {
  const handleValue = useEffectEvent(onValue);
  useEffect(() => {
    if (watched) handleValue(watched);
  }, [watched]);
}
