import { Platform } from 'react-native';

/** The app's round letters, for what is drawn over it; a browser takes a second name for letters that they lack. */
export const FONT = Platform.OS === 'web' ? 'Jua, System' : 'Jua';

/** Gives a coloured button the candy look of the app's own. */
export const CANDY =
  'inset 0 2px 1px rgba(255, 255, 255, 0.45), inset 0 -4px 0 rgba(70, 0, 70, 0.17), 0 5px 12px rgba(76, 48, 140, 0.2)';
