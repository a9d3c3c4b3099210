import { StyleSheet, View } from 'react-native';
import { ThemeColors } from '@/ui';
import { MAIN_BUTTON_HEIGHT, MAIN_BUTTON_WIDTH } from './mainButtonSize';

export interface FaceProps {
  isPink: boolean;
  isPressed: boolean;
  disabled: boolean;
}

/** From dark to light. */
const looks = {
  pink: ['#cc438c', '#e54b9d', ThemeColors.primary],
  blue: ['#1d78cc', '#2187e5', ThemeColors.skyBlue],
  off: ['#8a8a8a', '#9b9b9b', ThemeColors.gray],
} as const;

/** A main button for which the theme has no picture. Pressed, the face darkens and the rim grows light. */
export function PlainFace({ isPink, isPressed, disabled }: FaceProps) {
  const [dark, middle, light] = looks[disabled ? 'off' : isPink ? 'pink' : 'blue'];
  const isDown = isPressed && !disabled;
  return (
    <View style={[styles.body, { backgroundColor: isDown ? light : dark }]}>
      <View style={[styles.middle, { backgroundColor: middle }]}>
        <View style={[styles.top, { backgroundColor: isDown ? middle : light }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    width: MAIN_BUTTON_WIDTH,
    height: MAIN_BUTTON_HEIGHT,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    borderBottomLeftRadius: 22,
    borderBottomRightRadius: 22,
  },
  middle: { height: MAIN_BUTTON_HEIGHT - 6, paddingHorizontal: 3, borderRadius: 22 },
  top: { height: MAIN_BUTTON_HEIGHT - 10, borderRadius: 21 },
});
