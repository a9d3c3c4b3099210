import type { Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';
import { springy } from '../theme/springy';

export interface PressableOpacityProps extends Omit<PressableProps, 'style'> {
  /** Without it a press shows no change. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<View>;
}

/** A pressable that fades and gives way under the finger. */
export function PressableOpacity({ activeOpacity, style, ...rest }: PressableOpacityProps) {
  return (
    <Pressable
      role="button"
      {...rest}
      style={({ pressed }) => [springy(pressed && activeOpacity !== undefined, activeOpacity), style]}
    />
  );
}
