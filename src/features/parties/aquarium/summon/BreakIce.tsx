import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { AquariumDrawResources } from '@/api/aquarium/records';
import { MotionView, SCREEN_HEIGHT, useSound } from '@/ui';
import { createShownFrame, FrameStack } from '@/ui/frames';
import { BUBBLE_SOUND } from '../sounds';
import { DrawIceComponent } from './DrawIceComponent';
import { IceBlock } from './IceBlock';

interface AfterDrawProps {
  drawResources: AquariumDrawResources;
  onBreak: () => void;
}

const STEP_MS = 500;
const sinkAway = [{}, { opacity: 0, scale: 0.6 }];

/** The turtle vanishes in bubbles, and the ice behind it fades. Then the ice comes back, larger, for the player to break. */
export function BreakIce({ drawResources, onBreak }: AfterDrawProps) {
  const { AquariumDrawAsset, BubbleAsset, TurtleChangeAsset } = drawResources;
  const [frames] = useState(() => createShownFrame());
  // Whether the bubbles have gone, so that the ice may rise.
  const [isShipMoveEnd, setIsShipMoveEnd] = useState(false);
  const bubbleSound = useSound(BUBBLE_SOUND);
  const count = BubbleAsset.length;
  useEffect(() => {
    let step = 0;
    const timer = setInterval(() => {
      if (step > count) {
        clearInterval(timer);
        return setIsShipMoveEnd(true);
      }
      if (step > 0) bubbleSound.play();
      frames.set(step);
      step += 1;
    }, STEP_MS);
    return () => clearInterval(timer);
  }, [count, bubbleSound, frames]);
  return (
    <>
      <MotionView
        frames={sinkAway}
        delay={count * STEP_MS}
        duration={STEP_MS}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      >
        <IceBlock picture={TurtleChangeAsset[0]} />
      </MotionView>
      <FrameStack shownFrame={frames} pictures={BubbleAsset} size={SIZE} style={styles.bubbles} />
      <DrawIceComponent
        changeAssets={TurtleChangeAsset}
        AquariumDrawAsset={AquariumDrawAsset}
        isShipMoveEnd={isShipMoveEnd}
        onBreak={onBreak}
      />
    </>
  );
}

const SIZE = 0.48 * SCREEN_HEIGHT;

const styles = StyleSheet.create({
  bubbles: {
    position: 'absolute',
    top: 0.21 * SCREEN_HEIGHT,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
  },
});
