import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { ImageAssets, Picture } from '@/ui';

const SIZE = 35;

/** 0 at rest, then once up to 1; setting it to 0 takes the hand away. */
export function useHandHint(isWanted: boolean): SharedValue<number> {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (isWanted) progress.set(withDelay(300, withTiming(1, { duration: 1000 })));
  }, [isWanted, progress]);
  return progress;
}

/** A hand that taps the fidget once to show how it is played with. */
export function HandHint({ progress }: { progress: SharedValue<number> }) {
  const look = useAnimatedStyle(() => {
    const at = progress.get();
    return {
      opacity: interpolate(at, [0, 0.01, 0.3, 0.31, 1], [0, 1, 0.4, 1, 0]),
      transform: [{ scale: interpolate(at, [0, 0.3, 0.31, 1], [1.15, 0.9, 1, 1]) }],
    };
  });
  return (
    <Animated.View style={[styles.hand, look]} pointerEvents="none">
      <Picture source={ImageAssets.handPointer} size={SIZE} style={styles.picture} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  hand: { position: 'absolute', top: 100, alignSelf: 'center' },
  picture: { width: SIZE, height: SIZE },
});
