import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n';
import { resetToTabs, useGoBack } from '@/session/navigation';
import { ThemeColors } from '../theme';
import { Icon } from './Icon';
import { PressableOpacity } from './PressableOpacity';

interface LeftArrowGoBackButtonProps {
  style?: StyleProp<ViewStyle>;
  color?: string;
  /** Leads to the first tab instead of the previous screen. */
  goHome?: boolean;
}

export function LeftArrowGoBackButton({
  style,
  color = ThemeColors.black,
  goHome,
}: LeftArrowGoBackButtonProps) {
  const goBack = useGoBack();
  return (
    <PressableOpacity
      activeOpacity={0.5}
      hitSlop={12}
      onPress={() => (goHome ? resetToTabs() : goBack())}
      aria-label={i18n.t('LabelBack')}
      style={[styles.button, style]}
    >
      <Icon name="chevron-back" size={24} color={color} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({ button: { padding: 5, marginLeft: 10 } });
