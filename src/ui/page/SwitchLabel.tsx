import Animated from 'react-native-reanimated';
import { switchLabelStyle, type SwitchLabelProps } from './switchLabelStyle';

/** A name that grows and darkens when its view is shown. */
export function SwitchLabel({ text, isShown }: SwitchLabelProps) {
  return (
    <Animated.Text allowFontScaling={false} style={switchLabelStyle(isShown)}>
      {text}
    </Animated.Text>
  );
}
