import type { ViewProps } from 'react-native';
import { MotionView } from '@/platform/motion';

interface BobbingProps extends ViewProps {
  isBobbing: boolean;
  /** Points. */
  height: number;
  /** Milliseconds for the way up, and again for the way down. */
  duration: number;
}

/** A view that floats up and down. */
export function Bobbing({ isBobbing, height, duration, ...rest }: BobbingProps) {
  return (
    <MotionView
      {...rest}
      frames={[{}, { y: -height }]}
      duration={duration}
      times={Infinity}
      alternate
      play={isBobbing}
    />
  );
}
