import { StyleSheet, View } from 'react-native';
import { MotionView, Picture, SCREEN_WIDTH } from '@/ui';
import { birthdayArt } from '../birthdayArt';

const FLIGHTS = [
  { left: 0.04, size: 0.13, duration: 11_000, delay: 0 },
  { left: 0.3, size: 0.09, duration: 15_000, delay: 5000 },
  { left: 0.62, size: 0.1, duration: 13_000, delay: 2500 },
  { left: 0.83, size: 0.14, duration: 12_000, delay: 7000 },
];

/** Balloons that rise past the picture behind them, again and again. */
export function Balloons({ height }: { height: number }) {
  return (
    <View style={styles.sky} pointerEvents="none">
      {FLIGHTS.map(({ left, size, duration, delay }, at) => {
        const width = size * SCREEN_WIDTH;
        return (
          <MotionView
            key={at}
            frames={[
              { y: height },
              { at: 0.3, x: 8, y: 0.65 * height, rotation: 6 },
              { at: 0.65, x: -8, y: 0.25 * height, rotation: -6 },
              { y: -2 * width },
            ]}
            duration={duration}
            delay={delay}
            easing="linear"
            times={Infinity}
            style={[styles.balloon, { left: left * SCREEN_WIDTH }]}
          >
            <Picture
              source={birthdayArt.balloons[at]}
              size={2 * width}
              style={{ width, height: 1.9 * width }}
            />
          </MotionView>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  balloon: { position: 'absolute', top: 0 },
});
