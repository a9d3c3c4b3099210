import { createStackNavigator } from '@react-navigation/stack';
import { Platform, View } from 'react-native';
import { i18n } from '@/i18n';
import { navigationBar } from '@/platform/navigationBar';
import type { MainParams } from '@/session';
import { Icon, ROUND_FONT, ThemeColors } from '@/ui';
import { mainRoutes, type MainRoute } from '../routes';
import { returnToRoute } from './returnToRoute';
import { ScreenBoundary } from './ScreenBoundary';
import { shielded } from './shielded';
import { StackScene } from './StackScene';
import { startUnder } from './startUnder';
import { optionsOf } from './transitions';
import { withRecords } from './withRecords';

const Stack = createStackNavigator<MainParams>();

const headerOptions = {
  headerShown: true,
  headerMode: 'screen',
  headerTitleAlign: 'center',
  headerBackImage: () => (
    <View style={{ padding: 6 }}>
      <Icon name="chevron-back" size={25} color={ThemeColors.black} />
    </View>
  ),
  headerBackButtonDisplayMode: 'minimal',
  headerBackAccessibilityLabel: i18n.t('LabelBack'),
  headerTintColor: ThemeColors.black,
  headerShadowVisible: false,
  headerStyle: { borderBottomWidth: 0, elevation: 0, backgroundColor: '#FFF8FD' },
  headerTitleStyle: { fontFamily: ROUND_FONT, fontSize: 18, fontWeight: 'bold' },
  headerLeftContainerStyle: { paddingHorizontal: 10 },
} as const;

const routes = (Object.entries(mainRoutes) as [keyof MainParams, MainRoute][]).map(([name, route]) => ({
  name,
  // Made once: a new component at each drawing would build the screen anew.
  component: route.records ? withRecords(route.screen, route.records) : route.screen,
  options: {
    ...optionsOf(route.transition, route.backSwipe),
    ...(route.hasHeader && { ...headerOptions, title: i18n.t('Settings') }),
  },
}));

const whiteBar = { focus: () => navigationBar.setColor(ThemeColors.white) };

/** The navigator of the signed-in app. */
export function HomeStack({ asksPermission }: { asksPermission?: boolean }) {
  return (
    <Stack.Navigator
      initialRouteName="Bottom"
      UNSTABLE_router={(original) => ({
        ...returnToRoute(original),
        ...(asksPermission && startUnder('Permission', original)),
      })}
      layout={shielded}
      screenOptions={{
        headerShown: false,
        // Else the navigator measures the whole page for every screen that opens, to let it scroll.
        headerMode: 'float',
        // In browsers it would take away the size of a covered screen.
        detachPreviousScreen: Platform.OS !== 'web',
      }}
      screenLayout={({ children }) => (
        <StackScene>
          <ScreenBoundary>{children}</ScreenBoundary>
        </StackScene>
      )}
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
