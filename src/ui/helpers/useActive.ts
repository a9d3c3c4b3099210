import { useRef, useState } from 'react';
import type { AppStateStatus } from 'react-native';
import { useAppState } from './useAppState';
import { useAsync } from './useAsync';

/** Runs a function at each return to the foreground, never at the first drawing. Answers its last failure. */
export function useActive(onActive: () => Promise<unknown>): unknown {
  const appState = useAppState();
  const previous = useRef<AppStateStatus>(undefined);
  const [error, setError] = useState<unknown>();
  useAsync(async () => {
    setError(undefined);
    const isReturning = previous.current === 'background' || previous.current === 'inactive';
    try {
      if (appState === 'active' && isReturning) await onActive();
      previous.current = appState;
    } catch (reason) {
      setError(() => reason);
    }
  }, [appState]);
  return error;
}
