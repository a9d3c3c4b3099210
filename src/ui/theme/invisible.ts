import type { ViewStyle } from 'react-native';

/** Out of sight but still laid out. Browsers would let the keyboard reach what is only transparent. */
export const invisible: ViewStyle = { opacity: 0, visibility: 'hidden' };
