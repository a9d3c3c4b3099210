import { StyleSheet } from 'react-native';
import { MotionView, Picture, SCREEN_HEIGHT } from '@/ui';
import type { Point } from '@/ui/drag';
import { HOLE } from './places';

const SIZE = 0.1 * SCREEN_HEIGHT;
const FLIGHT_MS = 600;
const BIG = 1.1;
const turns = [{}, { rotation: 720 }];

interface AnimItemProps {
  imagePath: string;
  /** Where its upper left corner starts. */
  start: Point;
  onAnimationComplete: () => void;
}

/** A fidget that turns on the spot, and then is sucked into the hole. */
export function AnimItem({ imagePath, start, onAnimationComplete }: AnimItemProps) {
  const toHole = { x: HOLE.x - SIZE / 2 - start.x, y: HOLE.y - SIZE / 2 - start.y };
  // The fidget shrinks steadily, and sets off for the hole when it has come down from `BIG` to its normal size.
  const flight = [{ scale: BIG }, { at: 1 - 1 / BIG }, { ...toHole, scale: 0, opacity: 0 }];
  return (
    <MotionView
      frames={flight}
      duration={FLIGHT_MS}
      easing="cubicIn"
      onEnd={onAnimationComplete}
      pointerEvents="none"
      style={[styles.item, { left: start.x, top: start.y }]}
    >
      <MotionView frames={turns} duration={FLIGHT_MS} easing="linear">
        <Picture source={imagePath} size={SIZE} isPreloaded style={styles.picture} />
      </MotionView>
    </MotionView>
  );
}

const styles = StyleSheet.create({
  item: { position: 'absolute', zIndex: 30 },
  picture: { width: SIZE, height: SIZE },
});
