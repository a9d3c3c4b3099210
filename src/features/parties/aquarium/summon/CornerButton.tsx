import { StyleSheet, type ViewStyle } from 'react-native';
import { Picture, PressableOpacity, useSound } from '@/ui';
import { BUTTON_SOUND } from '../sounds';

interface CornerButtonProps {
  label: string;
  imagePath: string;
  onPress: () => void;
  disabled?: boolean;
  /** Of what it opens. */
  isOpen?: boolean;
  style: Pick<ViewStyle, 'top' | 'left' | 'right'>;
}

/** One of the pictures in the upper corners. */
export function CornerButton({ label, imagePath, onPress, disabled, isOpen, style }: CornerButtonProps) {
  const sound = useSound(BUTTON_SOUND);
  const handlePress = () => {
    sound.play();
    onPress();
  };
  return (
    <PressableOpacity
      activeOpacity={0.8}
      disabled={disabled}
      aria-label={label}
      aria-expanded={isOpen}
      onPress={handlePress}
      style={[styles.corner, style]}
    >
      <Picture source={imagePath} size={SIZE} style={styles.whole} />
    </PressableOpacity>
  );
}

const SIZE = 50;

const styles = StyleSheet.create({
  corner: { position: 'absolute', width: SIZE, height: SIZE },
  whole: { width: '100%', height: '100%' },
});
