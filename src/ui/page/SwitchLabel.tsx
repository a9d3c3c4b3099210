import Animated from 'react-native-reanimated';
import { useRoomForTails } from '../widgets/useRoomForTails';
import { switchLabelStyle, type SwitchLabelProps } from './switchLabelStyle';

/** The name of a view in `ViewSwitch`: it is larger and darker while that view is shown. */
export function SwitchLabel({ text, isShown }: SwitchLabelProps) {
  // Also the smaller label gets the room of the larger one: letters that are still shrinking would lose their tails.
  const line = useRoomForTails(switchLabelStyle(true));
  return (
    <Animated.Text allowFontScaling={false} style={{ ...line, ...switchLabelStyle(isShown) }}>
      {text}
    </Animated.Text>
  );
}
