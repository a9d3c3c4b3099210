import { StyleSheet } from 'react-native';
import { MotionView, type MotionEasing, type MotionFrame } from '@/platform/motion';
import { ImageAssets, softShadow } from '../theme';
import { Picture } from '../widgets';

const SIZE = 35;
const DISC_EDGE = 8;

const tap: readonly MotionFrame[] = [
  { at: 0, opacity: 0, scale: 1.15 },
  { at: 0.01, opacity: 1, scale: 1.15 },
  { at: 0.3, opacity: 0.4, scale: 0.9 },
  { at: 0.31, opacity: 1 },
  { at: 1, opacity: 0 },
];

interface HandHintProps {
  /** Where the hand's picture begins, from the top of what it taps. */
  top: number;
  easing?: MotionEasing;
}

/** A hand that taps a toy once to show how it is played with. */
export function HandHint({ top, easing }: HandHintProps) {
  return (
    <MotionView
      frames={tap}
      delay={300}
      duration={1000}
      easing={easing}
      style={[styles.hand, { top: top - DISC_EDGE }]}
      pointerEvents="none"
    >
      <Picture source={ImageAssets.handPointer} size={SIZE} style={styles.picture} />
    </MotionView>
  );
}

const styles = StyleSheet.create({
  // A white disc behind the hand: many toys are as yellow as the hand itself.
  hand: {
    position: 'absolute',
    alignSelf: 'center',
    padding: DISC_EDGE,
    borderRadius: SIZE,
    backgroundColor: 'rgba(255, 255, 255, 0.85)',
    ...softShadow,
  },
  picture: { width: SIZE, height: SIZE },
});
