import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { glossy, inactiveButton, inactiveLetters, ThemeColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';

interface CircleButtonProps {
  onPress?: () => void;
  active?: boolean;
  /** Whether the step that the button started is still running: an indicator then replaces the button. */
  isBusy?: boolean;
  /** What pressing it does, for screen readers. */
  label?: string;
}

/** A round button with an arrow to the right, for the next step of a form. */
export function CircleButton({
  onPress,
  active = true,
  isBusy = false,
  label = i18n.t('LabelNext'),
}: CircleButtonProps) {
  if (isBusy)
    return (
      <View style={styles.wait} aria-label={i18n.t('LabelLoading')}>
        <ActivityIndicator size={30} color={ThemeColors.primary} />
      </View>
    );
  return (
    <PressableOpacity
      activeOpacity={0.9}
      disabled={!active}
      onPress={onPress}
      aria-label={label}
      style={[styles.circle, active ? styles.active : inactiveButton]}
    >
      <Icon name="arrow-forward" size={25} color={active ? ThemeColors.white : inactiveLetters} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  wait: { width: 57, height: 57, alignItems: 'center', justifyContent: 'center' },
  circle: { padding: 16, borderRadius: 50, alignSelf: 'center' },
  active: { backgroundColor: ThemeColors.primary, ...glossy },
});
