import { createStackNavigator } from '@react-navigation/stack';
import type { LoadingParams } from '../gates/LoadingParams';
import { LoadingScreen } from '../gates/LoadingScreen';
import { MaintenanceScreen } from '../gates/MaintenanceScreen';
import { PenaltyScreen } from '../gates/PenaltyScreen';
import { ServerErrorScreen } from '../gates/ServerErrorScreen';
import { shielded } from './shielded';
import { optionsOf } from './transitions';

const Stack = createStackNavigator<LoadingParams>();

/** Shown while the session loads; a gate opens over the loading screen when something keeps the player out. */
export function LoadingStack() {
  return (
    <Stack.Navigator
      initialRouteName="Loading"
      layout={shielded}
      screenOptions={{ headerShown: false, gestureEnabled: false }}
    >
      <Stack.Screen name="Loading" component={LoadingScreen} />
      <Stack.Screen name="Maintenance" component={MaintenanceScreen} options={optionsOf('fade')} />
      <Stack.Screen name="Penalty" component={PenaltyScreen} options={optionsOf('fade')} />
      <Stack.Screen name="ServerError" component={ServerErrorScreen} options={optionsOf('fade')} />
    </Stack.Navigator>
  );
}
