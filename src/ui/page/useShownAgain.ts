import { useEffect, useEffectEvent, useRef } from 'react';

/** Calls `onShown` whenever a view that was only hidden comes into sight, but not for one that is shown from the start. */
export function useShownAgain(isShown: boolean, onShown: () => unknown) {
  const wasHidden = useRef(false);
  const handleShown = useEffectEvent(onShown);
  useEffect(() => {
    if (isShown && wasHidden.current) void handleShown();
    wasHidden.current = !isShown;
  }, [isShown]);
}
