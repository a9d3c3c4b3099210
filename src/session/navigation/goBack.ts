import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { navigationRef } from './navigationRef';

const BACK_GUARD_MS = 300;

/** Leaves nothing but the tabs in the main stack. */
export function resetToTabs() {
  if (navigationRef.isReady()) navigationRef.reset({ index: 0, routes: [{ name: 'Bottom' }] });
}

/** The guarded back: a second call within 300 ms is dropped, so a double tap closes one screen. */
export function useGoBack() {
  const navigation = useNavigation();
  const guarded = useRef(false);
  return (options?: { reset?: boolean }) => {
    if (guarded.current) return;
    guarded.current = true;
    setTimeout(() => (guarded.current = false), BACK_GUARD_MS);
    if (options?.reset) resetToTabs();
    else if (navigation.canGoBack()) navigation.goBack();
  };
}
