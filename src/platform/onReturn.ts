import { AppState } from 'react-native';
import type { Unsubscribe } from './Unsubscribe';

/** Calls `act` whenever the player comes back to the app. */
export function onReturn(act: () => void): Unsubscribe {
  const subscription = AppState.addEventListener('change', (state) => {
    if (state === 'active') act();
  });
  return () => subscription.remove();
}
