import { StackRouter, type CommonNavigationAction } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { returnToRoute } from './returnToRoute';

const options = {
  routeNames: ['Bottom', 'Friends', 'Profile', 'Trade'],
  routeParamList: {},
  routeGetIdList: {},
};
const original = StackRouter({}) as unknown as Parameters<typeof returnToRoute<CommonNavigationAction>>[0];
const router = { ...original, ...returnToRoute(original) };

/** Opens one route after another and answers the names and the last parameters. */
function open(...calls: [name: string, params?: object][]) {
  let state = original.getInitialState(options);
  for (const [name, params] of calls) {
    const next = router.getStateForAction(state, { type: 'NAVIGATE', payload: { name, params } }, options);
    if (next) state = original.getRehydratedState(next, options);
  }
  const names = state.routes.map((route) => route.name);
  return { names, params: state.routes[state.index]?.params };
}

test('a route that lies below is returned to with its new parameters and the handlers it had', () => {
  const onSent = () => {};
  const { names, params } = open(['Profile', { uid: 1, onSent }], ['Trade'], ['Profile', { uid: 2 }]);
  expect(names).toEqual(['Bottom', 'Profile']);
  expect(params).toEqual({ uid: 2, onSent });
});

test('a tab’s name opens the tab, and one that is also a route opens the route', () => {
  expect(open(['Trade'], ['Item', { collectionId: 3 }])).toEqual({
    names: ['Bottom'],
    params: { screen: 'Item', params: { collectionId: 3 } },
  });
  expect(open(['Friends']).names).toEqual(['Bottom', 'Friends']);
  expect(open(['Trade'], ['Nowhere']).names).toEqual(['Bottom', 'Trade']);
});
