import { NavigationBar as ExpoNavigationBar } from 'expo-navigation-bar';
import { Platform } from 'react-native';
import type { NavigationBar } from './contract';
import { isDark } from './isDark';

export type { NavigationBar } from './contract';

const onAndroid = (action: () => void) => (Platform.OS === 'android' ? action() : undefined);

export const navigationBar: NavigationBar = {
  // Android draws the app beneath a see-through bar: the screen gives the colour, the bar only the shade of its buttons.
  setColor: (color) => onAndroid(() => ExpoNavigationBar.setStyle(isDark(color) ? 'light' : 'dark')),
  hide: () => onAndroid(() => ExpoNavigationBar.setHidden(true)),
  show: () => onAndroid(() => ExpoNavigationBar.setHidden(false)),
};
