import type { StyleProp, TextStyle } from 'react-native';
import type signs from '@/assets/icons.json';

/** Only these are in the app. `npm run icons` adds any other one of Ionicons that the code names. */
export type IconName = keyof typeof signs;

export interface IconProps {
  name: IconName;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}
