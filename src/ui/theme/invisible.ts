import type { ViewStyle } from 'react-native';

/** Out of sight but still laid out. With `opacity` alone, the Tab key would still reach it in browsers. */
export const invisible: ViewStyle = { opacity: 0, visibility: 'hidden' };
