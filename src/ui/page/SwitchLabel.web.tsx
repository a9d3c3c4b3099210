import type { TextStyle } from 'react-native';
import { Text } from '../widgets';
import { switchLabelStyle, type SwitchLabelProps } from './switchLabelStyle';

/** `switchLabelStyle` names the size as phones do. Browsers know it only by its CSS name, and would not animate it. */
const inBrowser: TextStyle = { transitionProperty: ['font-size', 'color'] };

/** The name of a view in `ViewSwitch`. Browsers can animate the style of a plain `Text`. */
export const SwitchLabel = ({ text, isShown }: SwitchLabelProps) => (
  <Text style={[switchLabelStyle(isShown), inBrowser]}>{text}</Text>
);
