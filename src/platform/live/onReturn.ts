import { AppState } from 'react-native';

/** Calls `act` whenever the player comes back to the app. */
export function onReturn(act: () => void): void {
  AppState.addEventListener('change', (state) => {
    if (state === 'active') act();
  });
}
