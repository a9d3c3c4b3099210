import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n, type TextKey } from '@/i18n';
import { Icon, PressableOpacity, softShadow, ThemeColors, type IconName } from '@/ui';

const looks = {
  shop: { icon: 'cart-outline', size: 24, label: 'Shop' },
  adventure: { icon: 'game-controller-outline', size: 24, label: 'LabelAdventures' },
  setting: { icon: 'settings-sharp', size: 20, label: 'Settings' },
} as const satisfies Record<string, { icon: IconName; size: number; label: TextKey }>;

interface IconButtonProps {
  type: keyof typeof looks;
  onPress: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Something new waits there. */
  showRedDot?: boolean;
}

/** A round sign in the header. */
export function IconButton({ type, onPress, containerStyle, showRedDot }: IconButtonProps) {
  const { icon, size, label } = looks[type];
  return (
    <PressableOpacity
      activeOpacity={0.6}
      aria-label={showRedDot ? `${i18n.t(label)}, ${i18n.t('New')}` : i18n.t(label)}
      onPress={onPress}
      style={[styles.button, containerStyle]}
    >
      <Icon name={icon} size={size} color={ThemeColors.body} />
      {showRedDot && <View style={styles.dot} />}
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 40,
    height: 40,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  dot: {
    position: 'absolute',
    top: 1,
    right: 1,
    width: 11,
    height: 11,
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.alertRed,
  },
});
