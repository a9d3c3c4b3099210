import { StackRouter, type CommonNavigationAction } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { avoidDuplicateScreens } from './avoidDuplicateScreens';

const options = {
  routeNames: ['Bottom', 'Friends', 'Profile', 'Trade'],
  routeParamList: {},
  routeGetIdList: {},
};
const original = StackRouter({}) as unknown as Parameters<
  typeof avoidDuplicateScreens<CommonNavigationAction>
>[0];
const router = { ...original, ...avoidDuplicateScreens(original) };

/** Opens one route after another. Returns the names of the open routes and the parameters of the last one. */
function open(...calls: [name: string, params?: object][]) {
  let state = original.getInitialState(options);
  for (const [name, params] of calls) {
    const next = router.getStateForAction(state, { type: 'NAVIGATE', payload: { name, params } }, options);
    if (next) state = original.getRehydratedState(next, options);
  }
  const names = state.routes.map((route) => route.name);
  return { names, params: state.routes[state.index]?.params };
}

test('returns to a route further down with the new parameters and its old handlers', () => {
  const onSent = () => {};
  const { names, params } = open(['Profile', { uid: 1, onSent }], ['Trade'], ['Profile', { uid: 2 }]);
  expect(names).toEqual(['Bottom', 'Profile']);
  expect(params).toEqual({ uid: 2, onSent });
});

test('the name of a tab opens that tab, unless a route has the same name; an unknown name opens nothing', () => {
  expect(open(['Trade'], ['Item', { collectionId: 3 }])).toEqual({
    names: ['Bottom'],
    params: { screen: 'Item', params: { collectionId: 3 } },
  });
  expect(open(['Friends']).names).toEqual(['Bottom', 'Friends']);
  expect(open(['Trade'], ['Nowhere']).names).toEqual(['Bottom', 'Trade']);
});
