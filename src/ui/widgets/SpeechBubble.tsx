import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { MotionView } from '@/platform/motion';
import { ThemeColors } from '../theme';
import { Text } from './Text';

const pop = [{ opacity: 0, scale: 0.7, y: 8 }, {}];

/** What a character or player says, with a tail that points down to them. Place it by `bottom`, as its height varies. */
export const SpeechBubble = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.place, style]} pointerEvents="none">
    <MotionView key={text} frames={pop} duration={200} easing="springy" style={styles.whole}>
      <Text style={styles.text}>{text}</Text>
      <View style={styles.tail} />
    </MotionView>
  </View>
);

const COLOUR = 'rgba(30, 14, 70, 0.86)';

const styles = StyleSheet.create({
  place: { position: 'absolute', alignItems: 'center' },
  whole: { alignItems: 'center' },
  text: {
    maxWidth: 190,
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: COLOUR,
    fontSize: 14,
    lineHeight: 16,
    textAlign: 'center',
    color: ThemeColors.white,
  },
  tail: {
    width: 0,
    height: 0,
    borderLeftWidth: 5,
    borderRightWidth: 5,
    borderTopWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderTopColor: COLOUR,
  },
});
