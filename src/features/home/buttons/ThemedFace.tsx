import { StyleSheet, View } from 'react-native';
import { gradient, Picture, ThemeColors } from '@/ui';
import { MAIN_BUTTON_HEIGHT, MAIN_BUTTON_WIDTH } from './mainButtonSize';
import type { FaceProps } from './PlainFace';

interface ThemedFaceProps extends FaceProps {
  imagePath: string;
}

const PICTURE = { width: 140, height: 70 };

/** A main button of the home tab with the season's picture on it. */
export function ThemedFace({ imagePath, isPink, isPressed, disabled }: ThemedFaceProps) {
  // Seen until the picture has loaded. Black shines through the picture of a pressed button and darkens it.
  const backgroundColor = isPressed ? ThemeColors.black : ThemeColors[isPink ? 'primary' : 'skyBlue'];
  return (
    <View style={[styles.body, { backgroundColor }, disabled && styles.off]}>
      {!disabled && (
        <Picture
          source={imagePath}
          size={PICTURE.width}
          contentFit="cover"
          style={[PICTURE, isPressed && styles.pressed]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  body: {
    width: MAIN_BUTTON_WIDTH,
    height: MAIN_BUTTON_HEIGHT,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  off: {
    backgroundColor: '#9b9b9b',
    ...gradient('linear-gradient(rgba(255, 255, 255, 0.35), rgba(255, 255, 255, 0) 70%)'),
    boxShadow: 'inset 0 -5px 0 rgba(40, 20, 80, 0.2)',
  },
  pressed: { opacity: 0.8 },
});
