import type { ViewProps } from 'react-native';
import { MotionView } from '@/platform/motion';

interface BobbingProps extends ViewProps {
  isBobbing: boolean;
  /** Points. */
  height: number;
  /** Milliseconds for the way up, and again for the way down. */
  speed: number;
}

/** A view that floats up and down. */
export function Bobbing({ isBobbing, height, speed, ...rest }: BobbingProps) {
  return (
    <MotionView
      {...rest}
      frames={[{}, { y: -height }]}
      duration={speed}
      times={Infinity}
      alternate
      play={isBobbing}
    />
  );
}
