import Animated from 'react-native-reanimated';
import { switchLabelStyle, type SwitchLabelProps } from './switchLabelStyle';

/** The name of a view in `ViewSwitch`: it is larger and darker while that view is shown. */
export function SwitchLabel({ text, isShown }: SwitchLabelProps) {
  return (
    <Animated.Text allowFontScaling={false} style={switchLabelStyle(isShown)}>
      {text}
    </Animated.Text>
  );
}
