import { createStackNavigator } from '@react-navigation/stack';
import { Suspense } from 'react';
import type { OnboardingParams } from '@/session';
import { ScreenPause } from './ScreenPause';
import { optionsOf } from './transitions';
import { unbuilt } from './UnbuiltScreen';

const Stack = createStackNavigator<OnboardingParams>();
const Start = unbuilt('Start', '시작');

/** The navigator of the signed-out app. */
export function SynopsisStack() {
  return (
    <Stack.Navigator
      initialRouteName="Start"
      screenOptions={{ headerShown: false, ...optionsOf('slide') }}
      screenLayout={({ children }) => <Suspense fallback={<ScreenPause />}>{children}</Suspense>}
    >
      <Stack.Screen name="Start" component={Start} />
    </Stack.Navigator>
  );
}
