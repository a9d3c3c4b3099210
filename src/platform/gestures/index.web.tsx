import { View } from 'react-native';

/** A plain view: browsers need no root for gestures, and load the gesture library only with a screen that uses it. */
export const GestureRoot = View;
