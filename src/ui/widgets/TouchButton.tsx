import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { activatedByScreenReader, noPressDelay } from '../theme/noPressDelay';

interface TouchButtonProps {
  label: string;
  /** Called when a finger touches the button. */
  onTouch: () => void;
  onLetGo?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A button that acts when it is touched, not when the finger leaves it again. */
export function TouchButton({ label, onTouch, onLetGo, disabled, ...rest }: TouchButtonProps) {
  const handleActivated = () => {
    if (disabled) return;
    onTouch();
    onLetGo?.();
  };
  return (
    <Pressable
      {...noPressDelay}
      {...activatedByScreenReader(handleActivated)}
      role="button"
      aria-label={label}
      disabled={disabled}
      onPressIn={onTouch}
      onPressOut={onLetGo}
      {...rest}
    />
  );
}
