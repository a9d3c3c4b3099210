import { CommonActions, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react';
import { expect, it } from 'vitest';
import { navigationRef } from './navigationRef';
import { rememberScreen } from './rememberScreen';

it.each([
  ['the player is back', StackActions.pop()],
  ['the screen has been closed below it', CommonActions.reset({ index: 0, routes: [{ name: 'Home' }] })],
])('waits below another screen until %s', async (_, end) => {
  const Stack = createStackNavigator();
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        {['Home', 'Shop', 'Chats'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const go = (action: Parameters<typeof navigationRef.dispatch>[0]) =>
    act(async () => navigationRef.dispatch(action));
  await go(StackActions.push('Shop'));
  const shop = rememberScreen();
  let isTold = false;
  await go(StackActions.push('Chats'));
  void shop.whenInFront().then(() => (isTold = true));
  await go(StackActions.push('Chats'));
  expect(isTold).toBe(false);
  await go(StackActions.pop());
  await go(end);
  expect(isTold).toBe(true);
});
