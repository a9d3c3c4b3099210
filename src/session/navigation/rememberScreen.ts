import type { NavigationState, PartialState } from '@react-navigation/native';
import { navigationRef } from './navigationRef';

type Stack = NavigationState | PartialState<NavigationState> | undefined;

const frontKey = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute()?.key : undefined);
const isOpen = (stack: Stack, key: string): boolean =>
  !!stack?.routes.some((route) => route.key === key || isOpen(route.state, key));

/**
 * For what is told late, after a slow answer: on the screen on which the player has asked for it, not over another one that a
 * notification has opened meanwhile.
 */
export function rememberScreen() {
  const key = frontKey();
  const isInFront = () => key === undefined || frontKey() === key;
  return {
    isInFront,
    /** Resolves when the player is back. If they have closed the screen, they are told where they are. */
    whenInFront: () =>
      new Promise<void>((resolve) => {
        const check = () => {
          if (key !== undefined && !isInFront() && isOpen(navigationRef.getRootState(), key)) return;
          stop();
          resolve();
        };
        const stop = navigationRef.addListener('state', check);
        check();
      }),
  };
}
