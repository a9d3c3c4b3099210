import { View } from 'react-native';

/** Browsers need no root view for gestures: their library is loaded with the first screen that uses it. */
export const GestureRoot = View;
