import { Text } from '../widgets';
import { labelLook, type SwitchLabelProps } from './labelLook';

/** The same, by the browser's own means. */
export const SwitchLabel = ({ text, isShown }: SwitchLabelProps) => (
  <Text style={labelLook(isShown)}>{text}</Text>
);
