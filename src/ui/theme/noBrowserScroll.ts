import type { ViewStyle } from 'react-native';

/** For what a finger pulls or carries: a browser would scroll the page under it instead. */
export const noBrowserScroll: ViewStyle = { touchAction: 'none' };

/** `noBrowserScroll` with a hand as the mouse pointer, which React Native's types do not know. */
export const grabbable = { ...noBrowserScroll, cursor: 'grab' } as object;
