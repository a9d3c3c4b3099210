import createIconSet from '@expo/vector-icons/createIconSet';
import type { StyleProp, TextStyle } from 'react-native';
import signs from '@/assets/icons.json';
import font from '@/assets/icons.ttf';

/** Only these are in the app. `npm run icons` adds any other one of Ionicons that the code names. */
export type IconName = keyof typeof signs;

const Sign = createIconSet(signs, 'icons', font);

interface IconProps {
  name: IconName;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A glyph. It says nothing to screen readers: the control around it has the name. */
export function Icon(props: IconProps) {
  return <Sign {...props} aria-hidden importantForAccessibility="no" />;
}
