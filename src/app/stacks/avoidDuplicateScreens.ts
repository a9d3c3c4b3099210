import type { NavigationAction, Router, StackNavigationState } from '@react-navigation/native';
import type { MainParams, TabParams } from '@/session';

type State = StackNavigationState<MainParams>;
type MainRouter<Action extends NavigationAction> = Router<State, Action>;
type Payload = { name?: string; params?: object };

const tabs: Record<keyof TabParams, true> = {
  Home: true,
  Item: true,
  NPCNavigation: true,
  Friends: true,
  Chats: true,
};

/** A screen to which the player returns keeps the handlers in its old parameters, unless the new ones replace them. */
function keepHandlers(before: State, after: State): State {
  const route = after.routes[after.index ?? -1];
  const known = before.routes.find(({ key }) => key === route?.key);
  if (!route || !known?.params || known.params === route.params) return after;
  const handlers = Object.entries(known.params).filter(([, value]) => typeof value === 'function');
  if (handlers.length === 0) return after;
  const returned = { ...route, params: { ...Object.fromEntries(handlers), ...route.params } } as typeof route;
  return { ...after, routes: after.routes.map((each) => (each === route ? returned : each)) };
}

/**
 * Opening a route that lies below the top goes back to that screen with the new parameters. A second copy on top would
 * pile up screens with their timers and music. A tab's name opens that tab, also from a screen above the tabs. Only
 * `Friends` does not: this stack has a screen of the same name, which opens instead.
 */
export const avoidDuplicateScreens = <Action extends NavigationAction>(
  original: MainRouter<Action>,
): Partial<MainRouter<Action>> => ({
  getStateForAction: (state, action, options) => {
    if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);
    const { name, params } = (action.payload ?? {}) as Payload;
    const isTab = name !== undefined && name in tabs && !options.routeNames.includes(name);
    const tab = isTab && { name: 'Bottom', params: { screen: name, params } };
    const after = original.getStateForAction(
      state,
      { ...action, payload: { ...action.payload, ...tab, pop: true } },
      options,
    );
    return after && after !== state && 'key' in after ? keepHandlers(state, after as State) : after;
  },
});
