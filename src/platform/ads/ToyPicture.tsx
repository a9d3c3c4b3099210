import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

const SIZE = 190;
const JUMP = 90;

/** A round creature that jumps, long in the air and flat on the ground. */
export function ToyPicture({ color, shade }: { color: string; shade: string }) {
  /** 0 on the ground, 1 at the top. */
  const height = useSharedValue(0);
  useEffect(() => {
    height.set(withRepeat(withTiming(1, { duration: 420, easing: Easing.out(Easing.quad) }), -1, true));
  }, [height]);

  const body = useAnimatedStyle(() => ({
    transform: [
      { translateY: -JUMP * height.get() },
      { scaleX: 1.12 - 0.16 * height.get() },
      { scaleY: 0.86 + 0.2 * height.get() },
    ],
  }));
  const shadow = useAnimatedStyle(() => ({
    opacity: 0.28 - 0.18 * height.get(),
    transform: [{ scale: 1.05 - 0.45 * height.get() }],
  }));

  return (
    <View style={styles.stage}>
      <Animated.View style={[styles.shadow, shadow]} />
      <Animated.View style={[styles.body, { backgroundColor: color, borderColor: shade }, body]}>
        <View style={styles.shine} />
        <View style={styles.eyes}>
          <View style={styles.eye} />
          <View style={styles.eye} />
        </View>
        <View style={styles.mouth} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  stage: { width: SIZE, height: SIZE + JUMP + 20, justifyContent: 'flex-end', alignItems: 'center' },
  shadow: {
    position: 'absolute',
    bottom: 0,
    width: SIZE * 0.9,
    height: 26,
    borderRadius: 13,
    backgroundColor: '#3A2A5A',
  },
  body: {
    width: SIZE,
    height: SIZE * 0.9,
    marginBottom: 12,
    borderRadius: SIZE / 2,
    borderBottomWidth: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  shine: {
    position: 'absolute',
    top: 22,
    left: 38,
    width: 42,
    height: 22,
    borderRadius: 14,
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
    transform: [{ rotate: '-24deg' }],
  },
  eyes: { flexDirection: 'row', gap: 46, marginTop: 20 },
  eye: { width: 18, height: 24, borderRadius: 12, backgroundColor: '#33234F' },
  mouth: {
    marginTop: 4,
    width: 34,
    height: 18,
    borderBottomLeftRadius: 18,
    borderBottomRightRadius: 18,
    backgroundColor: '#33234F',
  },
});
