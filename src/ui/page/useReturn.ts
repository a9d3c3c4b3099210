import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';

/** Runs when the screen is on top again after another one was: never at its opening. `useActive` is for the app. */
export function useReturn(onReturn: () => unknown) {
  const isFocused = useIsFocused();
  const wasCovered = useRef(false);
  const handleReturn = useEffectEvent(onReturn);
  useEffect(() => {
    if (isFocused && wasCovered.current) void handleReturn();
    wasCovered.current = !isFocused;
  }, [isFocused]);
}
