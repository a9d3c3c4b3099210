import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { device } from '@/platform/device';
import { SCREEN_WIDTH, ThemeColors } from '@/ui';

const TRACK = 0.75 * SCREEN_WIDTH;
const progress = [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1];
const filled = [0, 0.3, 0.32, 0.5, 0.52, 0.7, 0.72, 0.8, 0.82, 0.86, device.isIos ? 0.98 : 0.9];

/** Moves on in fits and starts and never reaches the end: it follows no real progress. */
export function LoadingBar() {
  const time = useSharedValue(0);
  useEffect(() => {
    time.set(withTiming(1, { duration: 4500, easing: Easing.inOut(Easing.ease) }));
  }, [time]);
  const fill = useAnimatedStyle(() => ({
    transform: [{ translateX: (interpolate(time.get(), progress, filled) - 1) * TRACK }],
  }));
  return (
    <View style={styles.track} aria-hidden>
      <Animated.View style={[styles.fill, fill]} />
    </View>
  );
}

const styles = StyleSheet.create({
  track: {
    marginTop: 15,
    width: TRACK,
    height: 10,
    borderRadius: 5,
    overflow: 'hidden',
    backgroundColor: ThemeColors.lighterGray,
  },
  fill: { width: TRACK, height: 10, borderRadius: 5, backgroundColor: ThemeColors.primary },
});
