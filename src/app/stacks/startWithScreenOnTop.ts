import {
  StackActions,
  type NavigationAction,
  type Router,
  type RouterConfigOptions,
  type StackNavigationState,
} from '@react-navigation/native';
import type { MainParams } from '@/session';

type State = StackNavigationState<MainParams>;

/** Lets the stack begin with `top` over its first screen, which loads behind it and is ready when `top` closes. */
export function startWithScreenOnTop<Action extends NavigationAction>(
  top: keyof MainParams,
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  const push = StackActions.push(top) as unknown as Action;
  const cover = (state: State, options: RouterConfigOptions) =>
    state.routes.length > 1 ? state : (original.getStateForAction(state, push, options) as State);
  return {
    getInitialState: (options) => cover(original.getInitialState(options), options),
    // When this stack replaces the loading stack, it first receives the loading stack's state.
    getStateForRouteNamesChange: (state, options) =>
      cover(original.getStateForRouteNamesChange(state, options), options),
  };
}
