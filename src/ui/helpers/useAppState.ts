import { useSyncExternalStore } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

const subscribe = (onChange: () => void) => {
  const subscription = AppState.addEventListener('change', onChange);
  return () => subscription.remove();
};

/** "active" in the foreground; the component renders again at every change. */
export const useAppState = (): AppStateStatus => useSyncExternalStore(subscribe, () => AppState.currentState);
