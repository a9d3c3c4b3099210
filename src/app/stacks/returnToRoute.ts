import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { MainParams } from '@/session';

type MainRouter<Action extends NavigationAction> = Router<StackNavigationState<MainParams>, Action>;

/**
 * Opening a route that lies below the top goes back to that screen with the new parameters. A second copy on top would
 * pile up screens with their timers and music.
 */
export const returnToRoute = <Action extends NavigationAction>(
  original: MainRouter<Action>,
): Partial<MainRouter<Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      action.type === 'NAVIGATE' ? { ...action, payload: { ...action.payload, pop: true } } : action,
      options,
    ),
});
