import { StyleSheet, View } from 'react-native';
import { device } from '@/platform/device';
import { MotionView } from '@/platform/motion';
import { glossy, SCREEN_WIDTH, ThemeColors } from '@/ui';

const TRACK = 0.75 * SCREEN_WIDTH;
const filled = [0, 0.3, 0.32, 0.5, 0.52, 0.7, 0.72, 0.8, 0.82, 0.86, device.isIos ? 0.98 : 0.9];
const frames = filled.map((share) => ({ x: (share - 1) * TRACK }));

/** Moves on in fits and starts and never reaches the end: it follows no real progress. */
export function LoadingBar() {
  return (
    <View style={styles.track} aria-hidden>
      <MotionView frames={frames} duration={4500} easing="ease" style={styles.fill} />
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
    boxShadow: 'inset 0 1px 3px rgba(96, 60, 180, 0.25)',
  },
  fill: { width: TRACK, height: 10, borderRadius: 5, backgroundColor: ThemeColors.primary, ...glossy },
});
