import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, type StyleProp, type ViewStyle } from 'react-native';
import { Overlay } from './Overlay';

interface CommonCenterModalProps {
  isModal: boolean;
  /** Called with false by a press beside the box, unless `onBackdropPress` is given. */
  setIsModal?: (isModal: boolean) => void;
  onBackdropPress?: () => void;
  overlayStyle?: StyleProp<ViewStyle>;
  label?: string;
  children?: ReactNode;
}

/** A white box in the middle that moves up with the keyboard. */
export function CommonCenterModal({
  isModal,
  setIsModal,
  onBackdropPress = () => setIsModal?.(false),
  overlayStyle,
  label,
  children,
}: CommonCenterModalProps) {
  const marginBottom = useRisingKeyboardHeight();
  return (
    <Overlay
      isVisible={isModal}
      onBackdropPress={onBackdropPress}
      overlayStyle={[{ padding: 0, borderRadius: 20, marginBottom }, overlayStyle]}
      label={label}
    >
      {children}
    </Overlay>
  );
}

/** Known before the keyboard has come up, so that both move together; 0 where the system does not announce it. */
function useRisingKeyboardHeight() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const rising = Keyboard.addListener('keyboardWillShow', (event) =>
      setHeight(event.endCoordinates.height),
    );
    const sinking = Keyboard.addListener('keyboardWillHide', () => setHeight(0));
    return () => {
      rising.remove();
      sinking.remove();
    };
  }, []);
  return height;
}
