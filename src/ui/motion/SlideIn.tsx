import type { ViewProps } from 'react-native';
import { MotionView, type MotionEasing } from '@/platform/motion';

interface SlideInProps extends ViewProps {
  /** Where it comes from, in points beside its place: `y: -50` is from above. */
  from: { x?: number; y?: number };
  duration?: number;
  delay?: number;
  easing?: MotionEasing;
  /** False keeps it waiting unseen. */
  play?: boolean;
  onEnd?: () => void;
}

/** A view that fades in while it slides into its place. */
export function SlideIn({ from, duration = 500, play = true, style, ...rest }: SlideInProps) {
  return (
    <MotionView
      {...rest}
      frames={[{ ...from, opacity: 0 }, {}]}
      duration={duration}
      play={play}
      style={[style, !play && { opacity: 0 }]}
    />
  );
}
