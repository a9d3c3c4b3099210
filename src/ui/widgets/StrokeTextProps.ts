import type { StyleProp, TextStyle } from 'react-native';

export interface StrokeTextProps {
  text: string;
  color?: string;
  strokeColor?: string;
  /** The whole pen: half of it shows outside the letters. */
  strokeWidth?: number;
  fontSize?: number;
  fontFamily?: string;
  align?: 'left' | 'center';
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}
