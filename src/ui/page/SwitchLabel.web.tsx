import { Text } from '../widgets';
import { switchLabelStyle, type SwitchLabelProps } from './switchLabelStyle';

/** The name of a view in `ViewSwitch`. Browsers can animate the style of a plain `Text`. */
export const SwitchLabel = ({ text, isShown }: SwitchLabelProps) => (
  <Text style={switchLabelStyle(isShown)}>{text}</Text>
);
