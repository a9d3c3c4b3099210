import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { SCREEN_WIDTH, ThemeColors } from '../theme';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';

interface TransparentButtonProps {
  text?: string;
  onPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** A button of words only, as wide as a `LongButton`. */
export function TransparentButton({ text, onPress, containerStyle, textStyle }: TransparentButtonProps) {
  return (
    <PressableOpacity activeOpacity={0.5} onPress={onPress} style={[styles.pill, containerStyle]}>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    width: SCREEN_WIDTH - 80,
    paddingVertical: 18,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { color: ThemeColors.white, fontSize: 13, fontWeight: '500', textAlign: 'center' },
});
