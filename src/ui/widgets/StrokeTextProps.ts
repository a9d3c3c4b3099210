import type { StyleProp, TextStyle } from 'react-native';

export interface StrokeTextProps {
  text: string;
  color?: string;
  strokeColor?: string;
  /** Twice the visible width of the outline: its inner half is behind the letters. */
  strokeWidth?: number;
  fontSize?: number;
  fontFamily?: string;
  align?: 'left' | 'center';
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}
