import Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export type IconName = ComponentProps<typeof Ionicons>['name'];

interface IconProps {
  name: IconName;
  size: number;
  color?: string;
  style?: StyleProp<TextStyle>;
}

/** A glyph. It says nothing to screen readers: the control around it has the name. */
export function Icon(props: IconProps) {
  return <Ionicons {...props} aria-hidden importantForAccessibility="no" />;
}
