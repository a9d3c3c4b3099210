import type { StyleProp, TextStyle } from 'react-native';
import type signs from '@/assets/icons.json';

/** The icons in the app's font. To use another one of Ionicons, name it in the code and run `npm run icons`. */
export type IconName = keyof typeof signs;

export interface IconProps {
  name: IconName;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}
