import { View } from 'react-native';

/** A browser's gestures need no root; the library comes with the first screen that uses one. */
export const GestureRoot = View;
