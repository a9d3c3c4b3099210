import type { ViewProps } from 'react-native';
import { MotionView } from '@/platform/motion';

interface AppearingProps extends ViewProps {
  how: 'fade' | 'pop';
}

const motions = {
  fade: { frames: [{ opacity: 0 }, {}], duration: 150 },
  pop: { frames: [{ opacity: 0, scale: 0.86 }, {}], duration: 240, easing: 'springy' },
} as const;

/** A view that fades or pops in. */
export function Appearing({ how, ...rest }: AppearingProps) {
  return <MotionView {...rest} {...motions[how]} />;
}
