import { createNavigationContainerRef } from '@react-navigation/native';

/** The navigation container for code that is no screen: push, reminders, rows deep inside a tab. */
export const navigationRef = createNavigationContainerRef<ReactNavigation.RootParamList>();

/** Opens a route by name; before the container stands, or for a name nobody knows, it does nothing. */
export function navigate(name: string, params?: object) {
  if (!navigationRef.isReady()) return;
  // Names also come from links, as plain text: the navigators decide whether they know them.
  (navigationRef.navigate as (name: string, params?: object) => void)(name, params);
}

/** The name of the focused screen, nested tabs included. */
export const currentRouteName = () =>
  navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
