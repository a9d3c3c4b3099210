import { Text } from '../widgets';
import { labelLook, type SwitchLabelProps } from './labelLook';

/** The name of a view in `ViewSwitch`. Browsers can animate the style of a plain `Text`. */
export const SwitchLabel = ({ text, isShown }: SwitchLabelProps) => (
  <Text style={labelLook(isShown)}>{text}</Text>
);
