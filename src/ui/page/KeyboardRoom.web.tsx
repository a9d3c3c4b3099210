import { View, type KeyboardAvoidingViewProps } from 'react-native';

/** Browsers bring the field into sight themselves. The toolkit's own does nothing here but measure every page. */
export const KeyboardRoom = ({ style, children }: KeyboardAvoidingViewProps) => (
  <View style={style}>{children}</View>
);
