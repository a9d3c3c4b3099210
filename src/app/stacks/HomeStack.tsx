import { navigationBar } from '@/platform/navigationBar';
import type { MainParams } from '@/session';
import { ThemeColors } from '@/ui';
import { mainRoutes, type MainRoute } from '../routes';
import { createStack } from './createStack';
import { avoidDuplicateScreens } from './avoidDuplicateScreens';
import { stackProps } from './stackProps';
import { startWithScreenOnTop } from './startWithScreenOnTop';
import { optionsOf } from './transitions';
import { withRequiredParams } from './withRequiredParams';

const Stack = createStack<MainParams>();

const routes = (Object.entries(mainRoutes) as [keyof MainParams, MainRoute][]).map(([name, route]) => ({
  name,
  // Made only once: with a new component in every render, React would build the screen anew each time.
  component: withRequiredParams(route),
  options: optionsOf(route.transition, route.backSwipe),
}));

const whiteBar = { focus: () => navigationBar.setColor(ThemeColors.white) };

/** The navigator of the signed-in app. */
export function HomeStack({ asksPermission }: { asksPermission?: boolean }) {
  return (
    <Stack.Navigator
      initialRouteName="Bottom"
      UNSTABLE_router={(original) => ({
        ...avoidDuplicateScreens(original),
        ...(asksPermission && startWithScreenOnTop('Permission', original)),
      })}
      {...stackProps}
    >
      {routes.map((route) => (
        <Stack.Screen
          key={route.name}
          {...route}
          listeners={route.name === 'Bottom' ? whiteBar : undefined}
        />
      ))}
    </Stack.Navigator>
  );
}
