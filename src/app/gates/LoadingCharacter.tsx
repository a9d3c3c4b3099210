import { Pressable, StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { i18n } from '@/i18n';
import { ImageAssets, Picture } from '@/ui';

const steps = [0, 0.1, 0.2, 0.3, 0.4, 0.5, 0.6, 0.7, 0.8, 0.9, 1];
const offsets = [0, -5, 5, -5, 5, -5, 5, -5, 5, -5, 0];

/** Keeps the player company while something loads; a tap makes it shiver. */
export function LoadingCharacter() {
  const shake = useSharedValue(0);
  const shaken = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(shake.get(), steps, offsets) }],
  }));
  const handlePress = () => {
    shake.set(0);
    shake.set(withTiming(1, { duration: 300 }));
  };
  return (
    <Pressable role="button" aria-label={i18n.t('LabelLoadingCharacter')} onPress={handlePress}>
      <Animated.View style={shaken}>
        <Picture source={ImageAssets.loadingRiriro} style={styles.picture} contentFit="contain" />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({ picture: { width: 100, height: 100, marginBottom: 12 } });
