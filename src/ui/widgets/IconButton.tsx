import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n';
import { softShadow, ThemeColors } from '../theme';
import { Icon, type IconName } from './Icon';
import { PressableOpacity } from './PressableOpacity';

interface IconButtonProps {
  icon: IconName;
  /** What pressing it does, for screen readers. */
  label: string;
  onPress: () => void;
  /** The icon's size, not the button's. */
  size?: number;
  color?: string;
  /** Shows a dot: the button leads to something new. */
  hasNews?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** An icon on a round white button. */
export function IconButton({
  icon,
  label,
  onPress,
  size = 22,
  color = ThemeColors.body,
  hasNews = false,
  containerStyle,
}: IconButtonProps) {
  return (
    <PressableOpacity
      activeOpacity={0.6}
      aria-label={hasNews ? `${label}, ${i18n.t('New')}` : label}
      onPress={onPress}
      style={[styles.button, containerStyle]}
    >
      <Icon name={icon} size={size} color={color} />
      {hasNews && <View style={styles.dot} />}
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
