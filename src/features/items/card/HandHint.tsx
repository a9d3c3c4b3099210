import { StyleSheet } from 'react-native';
import { ImageAssets, MotionView, Picture, softShadow, type MotionFrame } from '@/ui';

const SIZE = 35;
const LIGHT = 8;

const tap: readonly MotionFrame[] = [
  { at: 0, opacity: 0, scale: 1.15 },
  { at: 0.01, opacity: 1, scale: 1.15 },
  { at: 0.3, opacity: 0.4, scale: 0.9 },
  { at: 0.31, opacity: 1 },
  { at: 1, opacity: 0 },
];

/** A hand that taps the fidget once to show how it is played with. */
export function HandHint() {
  return (
    <MotionView frames={tap} delay={300} duration={1000} style={styles.hand} pointerEvents="none">
      <Picture source={ImageAssets.handPointer} size={SIZE} style={styles.picture} />
    </MotionView>
  );
}

const styles = StyleSheet.create({
  // A disc of light: many toys are as yellow as the hand.
  hand: {
    position: 'absolute',
    top: 100 - LIGHT,
    alignSelf: 'center',
    padding: LIGHT,
    borderRadius: SIZE,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    ...softShadow,
  },
  picture: { width: SIZE, height: SIZE },
});
