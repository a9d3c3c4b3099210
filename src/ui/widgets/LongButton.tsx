import type { Ref } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type View,
  type ViewStyle,
} from 'react-native';
import { glossy, letterRim, inactiveButton, inactiveLetters, SCREEN_WIDTH, ThemeColors } from '../theme';
import { PressableOpacity } from './PressableOpacity';
import { Text } from './Text';

interface LongButtonProps {
  text?: string;
  onPress?: () => void;
  active?: boolean;
  /** While a press is being handled: the button takes no further presses and shows a spinner. */
  isBusy?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  ref?: Ref<View>;
}

/** A wide, glossy button. While it is not `active`, it is pale with a grey edge and takes no presses. */
export function LongButton({
  text,
  onPress,
  active = true,
  isBusy = false,
  containerStyle,
  textStyle,
  ref,
}: LongButtonProps) {
  return (
    <PressableOpacity
      ref={ref}
      activeOpacity={0.9}
      disabled={!active || isBusy}
      aria-busy={isBusy}
      onPress={onPress}
      style={[styles.pill, active && styles.active, containerStyle, !active && inactiveButton]}
    >
      <Text
        style={[styles.text, active && letterRim, textStyle, !active && styles.dull, isBusy && styles.hidden]}
      >
        {text}
      </Text>
      {isBusy && <ActivityIndicator color={ThemeColors.white} style={StyleSheet.absoluteFill} />}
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
    outlineColor: ThemeColors.primaryDark,
  },
  active: { backgroundColor: ThemeColors.primary, ...glossy },
  text: { color: ThemeColors.white, fontSize: 16, fontWeight: 'bold', textAlign: 'center' },
  dull: { color: inactiveLetters },
  hidden: { opacity: 0 },
});
