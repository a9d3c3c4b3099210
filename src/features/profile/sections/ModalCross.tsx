import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { Icon, PressableOpacity, ThemeColors } from '@/ui';

/** The way out at the upper right of a box. */
export const ModalCross = ({ onPress }: { onPress: () => void }) => (
  <PressableOpacity
    activeOpacity={0.5}
    hitSlop={6}
    aria-label={i18n.t('LabelClose')}
    onPress={onPress}
    style={styles.cross}
  >
    <Icon name="close" size={26} color={ThemeColors.body} />
  </PressableOpacity>
);

const styles = StyleSheet.create({
  cross: {
    position: 'absolute',
    top: 10,
    right: 10,
    zIndex: 1,
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
