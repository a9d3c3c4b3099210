import type { ViewProps } from 'react-native';
import Animated from 'react-native-reanimated';

interface BobbingProps extends ViewProps {
  isBobbing: boolean;
  /** Points. */
  height: number;
  /** Milliseconds for the way up, and again for the way down. */
  speed: number;
}

/** A view that floats up and down, by the platform's own means. */
export function Bobbing({ isBobbing, height, speed, style, ...rest }: BobbingProps) {
  const bob = isBobbing && {
    animationName: { from: { transform: [{ translateY: 0 }] }, to: { transform: [{ translateY: -height }] } },
    animationDuration: speed,
    animationTimingFunction: 'ease-in-out' as const,
    animationIterationCount: 'infinite' as const,
    animationDirection: 'alternate' as const,
  };
  return <Animated.View {...rest} style={[style, bob]} />;
}
