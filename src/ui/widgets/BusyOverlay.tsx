import { ActivityIndicator } from 'react-native';
import { i18n } from '@/i18n';
import { ThemeColors } from '../theme/ThemeColors';
import { Overlay } from './Overlay';

interface BusyOverlayProps {
  isVisible: boolean;
  /** How dark the screen behind gets. */
  dimming?: number;
}

const bare = { backgroundColor: 'transparent', boxShadow: 'none' };

/** A spinner over everything: nothing can be pressed, and the back button waits too. */
export function BusyOverlay({ isVisible, dimming = 0.5 }: BusyOverlayProps) {
  return (
    <Overlay
      isVisible={isVisible}
      overlayStyle={bare}
      backdropStyle={{ backgroundColor: `rgba(0, 0, 0, ${dimming})` }}
      label={i18n.t('LabelLoading')}
    >
      <ActivityIndicator size="large" color={ThemeColors.primary} />
    </Overlay>
  );
}
