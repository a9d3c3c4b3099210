import { StyleSheet, type ViewStyle } from 'react-native';
import { MotionView, Picture, PressableOpacity, type MotionFrame } from '@/ui';

interface SquareImageButtonProps {
  label: string;
  picture: string;
  size: number;
  place: Pick<ViewStyle, 'top' | 'left' | 'right'>;
  /** Back and forth without end. */
  motion: { frames: readonly MotionFrame[]; duration: number; delay?: number };
  onPress: () => void;
}

/** A picture that floats about and can be pressed. */
export function SquareImageButton({ label, picture, size, place, motion, onPress }: SquareImageButtonProps) {
  return (
    <MotionView
      {...motion}
      times={Infinity}
      alternate
      style={[styles.place, place, { width: size, height: size }]}
    >
      <PressableOpacity activeOpacity={0.8} onPress={onPress} aria-label={label}>
        <Picture source={picture} size={size} style={{ width: size, height: size }} />
      </PressableOpacity>
    </MotionView>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', zIndex: 4 } });
