import { StyleSheet } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { MotionView, Picture } from '@/ui';
import { FILL_MS, TILE_MS } from './revealTimes';

const TOP = `${IMAGE_CDN_URL}/draw/capsule_top.png`;
const BOTTOM = `${IMAGE_CDN_URL}/draw/capsule_bottom.png`;
/** Both halves, in the one size in which they are fetched. */
export const CAPSULE_PICTURES = [TOP, BOTTOM];

const OPENING_MS = 380;
const SHIVER_MS = 420;
const STILL_MS = TILE_MS - FILL_MS;
/** Long enough not to be seen when all goes well. */
const PATIENCE_MS = 500;
const shiver = [0, -11, 10, -6, 3, 0].map((rotation) => ({ rotation }));

interface CapsuleProps {
  size: number;
  /** False keeps it closed; it shivers when that takes long. */
  isReady: boolean;
  /** Milliseconds from when it is ready. */
  opensIn: number;
}

/** Holds a fidget until its moment. One that has to wait shivers with excitement. */
export function Capsule({ size, isReady, opensIn }: CapsuleProps) {
  const square = { width: size, height: size };
  const upAndAway = [{}, { y: -0.7 * size, rotation: -50, scale: 0.9, opacity: 0 }];
  // Gone before the name below has come.
  const down = [{}, { at: 0.6, y: 0.2 * size, rotation: 9, opacity: 0 }, { opacity: 0 }];
  return (
    <MotionView
      frames={shiver}
      duration={SHIVER_MS}
      delay={isReady ? STILL_MS : PATIENCE_MS}
      times={isReady ? Math.ceil((opensIn - STILL_MS) / SHIVER_MS) : Infinity}
      play={!isReady || opensIn > STILL_MS}
      pointerEvents="none"
      style={square}
    >
      <MotionView frames={down} duration={OPENING_MS} delay={opensIn} play={isReady} style={styles.half}>
        <Picture source={BOTTOM} style={square} />
      </MotionView>
      <MotionView frames={upAndAway} duration={OPENING_MS} delay={opensIn} play={isReady} style={styles.half}>
        <Picture source={TOP} style={square} />
      </MotionView>
    </MotionView>
  );
}

const styles = StyleSheet.create({ half: { position: 'absolute' } });
