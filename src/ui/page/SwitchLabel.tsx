import Animated from 'react-native-reanimated';
import { labelLook, type SwitchLabelProps } from './labelLook';

/** A name that grows and darkens when its view is shown. */
export function SwitchLabel({ text, isShown }: SwitchLabelProps) {
  return (
    <Animated.Text allowFontScaling={false} style={labelLook(isShown)}>
      {text}
    </Animated.Text>
  );
}
