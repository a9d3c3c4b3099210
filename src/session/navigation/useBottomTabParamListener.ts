import { useEffect, useEffectEvent } from 'react';

/** Tells a tab's screen about a parameter that it is opened with: once for each new value that says something. */
export function useBottomTabParamListener<T>(watched: T, onValue: (value: NonNullable<T>) => void) {
  const handleValue = useEffectEvent(onValue);
  useEffect(() => {
    if (watched) handleValue(watched);
  }, [watched]);
}
