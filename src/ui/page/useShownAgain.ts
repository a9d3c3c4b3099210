import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs when a `KeptView` comes back into sight: never when it shows for the first time. */
export function useShownAgain(isShown: boolean, onShown: () => unknown) {
  const wasHidden = useRef(false);
  const handleShown = useEffectEvent(onShown);
  useEffect(() => {
    if (isShown && wasHidden.current) void handleShown();
    wasHidden.current = !isShown;
  }, [isShown]);
}
