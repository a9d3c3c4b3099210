import type { ViewProps } from 'react-native';
import { MotionView } from '@/platform/motion';

interface SlideInProps extends ViewProps {
  /** Where it comes from, in points beside its place: `y: -50` is from above. */
  from: { x?: number; y?: number };
  duration?: number;
  delay?: number;
}

/** A view that fades in while it slides into its place. */
export function SlideIn({ from, duration = 500, ...rest }: SlideInProps) {
  return <MotionView {...rest} frames={[{ ...from, opacity: 0 }, {}]} duration={duration} />;
}
