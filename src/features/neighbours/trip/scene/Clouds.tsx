import { useState } from 'react';
import { PixelRatio, StyleSheet, View } from 'react-native';
import { MotionView, Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { tripPicture } from './layout';

const CLOUDS = tripPicture('cloud3.png');
// Whole pixels: otherwise a line shows through where one picture ends and the next begins.
const HEIGHT = PixelRatio.roundToNearestPixel(Math.max(SCREEN_HEIGHT * 0.46, SCREEN_WIDTH * 0.5));
const WIDTH = HEIGHT * 2;
const DRIFT_MS = 20_000;
const drift = [{}, { x: -WIDTH }];

/** Clouds that drift past without end: the picture begins again where it ends. */
export function DriftingClouds({ top, speed = 1 }: { top: number; speed?: number }) {
  // Begins at a random place of the picture: another sky each time.
  const [start] = useState(() => -PixelRatio.roundToNearestPixel(Math.random() * WIDTH));
  return (
    <View style={[styles.sky, { top }]} pointerEvents="none">
      <MotionView
        frames={drift}
        duration={DRIFT_MS / speed}
        easing="linear"
        times={Infinity}
        style={styles.row}
      >
        {[0, 1, 2].map((at) => (
          <Picture
            key={at}
            source={CLOUDS}
            contentFit="fill"
            style={[styles.clouds, { left: start + at * WIDTH }]}
          />
        ))}
      </MotionView>
    </View>
  );
}

const DISTANCE = SCREEN_HEIGHT + HEIGHT;
const sink = [{}, { y: DISTANCE }];
const rise = [{ y: DISTANCE }, {}];

/** Clouds close by, through which the bubble flies up or down. */
export const PassingClouds = ({ isUpwards, duration }: { isUpwards: boolean; duration: number }) => (
  <MotionView
    frames={isUpwards ? sink : rise}
    duration={duration}
    easing="linear"
    style={styles.near}
    pointerEvents="none"
  >
    <Picture source={CLOUDS} contentFit="fill" style={styles.clouds} />
  </MotionView>
);

const styles = StyleSheet.create({
  sky: { position: 'absolute', left: 0, right: 0, height: HEIGHT, overflow: 'hidden' },
  row: { position: 'absolute', width: WIDTH, height: HEIGHT },
  clouds: { position: 'absolute', width: WIDTH, height: HEIGHT },
  near: { position: 'absolute', top: -HEIGHT, left: -WIDTH * 0.3, width: WIDTH, height: HEIGHT },
});
