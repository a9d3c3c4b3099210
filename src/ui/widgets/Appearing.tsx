import Animated, { FadeIn, ZoomIn } from 'react-native-reanimated';
import type { AppearingProps } from './appearingProps';

/** A view that fades or pops in. */
export function Appearing({ how, ...rest }: AppearingProps) {
  return (
    <Animated.View
      {...rest}
      entering={how === 'pop' ? ZoomIn.springify().damping(14) : FadeIn.duration(150)}
    />
  );
}
