import type { LoadingParams } from '../gates/LoadingParams';
import { LoadingScreen } from '../gates/LoadingScreen';
import { MaintenanceScreen } from '../gates/MaintenanceScreen';
import { PenaltyScreen } from '../gates/PenaltyScreen';
import { ServerErrorScreen } from '../gates/ServerErrorScreen';
import { createStack } from './createStack';
import { shieldedLayout } from './shieldedLayout';
import { optionsOf } from './transitions';

const Stack = createStack<LoadingParams>();

/** Shown while the session loads; a gate opens over the loading screen when something keeps the player out. */
export function LoadingStack() {
  // 'off': a swipe from the screen's edge does not close a gate.
  return (
    <Stack.Navigator
      initialRouteName="Loading"
      layout={shieldedLayout}
      screenOptions={optionsOf('fade', 'off')}
    >
      <Stack.Screen name="Loading" component={LoadingScreen} options={optionsOf('none', 'off')} />
      <Stack.Screen name="Maintenance" component={MaintenanceScreen} />
      <Stack.Screen name="Penalty" component={PenaltyScreen} />
      <Stack.Screen name="ServerError" component={ServerErrorScreen} />
    </Stack.Navigator>
  );
}
