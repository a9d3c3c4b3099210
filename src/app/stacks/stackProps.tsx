import type { StackNavigationOptions } from '@react-navigation/stack';
import { Platform } from 'react-native';
import type { ReactElement } from 'react';
import { ScreenBoundary } from './ScreenBoundary';
import { shielded } from './shielded';
import { StackScene } from './StackScene';

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  // Else the navigator measures the whole page for every screen that opens, to let it scroll.
  headerMode: 'float',
  // In browsers it would take away the size of a covered screen.
  detachPreviousScreen: Platform.OS !== 'web',
};

/** What the navigators of the signed-in app have in common. */
export const stackProps = {
  layout: shielded,
  screenOptions,
  screenLayout: ({ children }: { children: ReactElement }) => (
    <StackScene>
      <ScreenBoundary>{children}</ScreenBoundary>
    </StackScene>
  ),
};
