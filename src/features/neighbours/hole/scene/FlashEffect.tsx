import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { MotionView, Picture, SCREEN_HEIGHT } from '@/ui';
import { IMAGE_URLS } from './pictures';
import { HOLE } from './places';

const EFFECT_SIZE = 0.2 * SCREEN_HEIGHT;
const RANDOM_RANGE = 0.35 * EFFECT_SIZE;
const flare = [
  { opacity: 0, scale: 0.5 },
  { at: 0.3, scale: 1.5 },
  { at: 0.5, scale: 1.5 },
  { opacity: 0, scale: 2 },
];
const offset = () => (Math.random() - 0.5) * RANDOM_RANGE;

/** The flash when a fidget falls into the black hole. Nothing has failed, despite the name of its picture. */
export function FlashEffect({ onComplete }: { onComplete: () => void }) {
  const [place] = useState(() => ({
    left: HOLE.x - EFFECT_SIZE / 2 + offset(),
    top: HOLE.y - EFFECT_SIZE / 2 + offset(),
  }));
  return (
    <MotionView
      frames={flare}
      duration={800}
      easing="linear"
      onEnd={onComplete}
      pointerEvents="none"
      style={[styles.flash, place]}
    >
      <Picture source={IMAGE_URLS.FAIL_EFFECT} size={EFFECT_SIZE} isPreloaded style={styles.picture} />
    </MotionView>
  );
}

const styles = StyleSheet.create({
  flash: { position: 'absolute' },
  picture: { width: EFFECT_SIZE, height: EFFECT_SIZE },
});
