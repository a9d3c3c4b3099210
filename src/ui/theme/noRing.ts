import { Platform, type TextStyle } from 'react-native';

/** Takes away the browser's mark of the focus, where the surroundings show it. */
export const noRing = (Platform.OS === 'web' ? { outlineStyle: 'none' } : {}) as TextStyle;
