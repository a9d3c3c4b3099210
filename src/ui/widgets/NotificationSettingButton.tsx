import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n';
import { navigate } from '@/session/navigation';
import { ThemeColors } from '../theme';
import { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';
import { Text } from './Text';

interface NotificationSettingButtonProps extends Omit<PressableOpacityProps, 'style'> {
  containerStyle?: StyleProp<ViewStyle>;
}

/** Opens the push preferences. */
export function NotificationSettingButton({ containerStyle, ...rest }: NotificationSettingButtonProps) {
  return (
    <PressableOpacity
      activeOpacity={0.5}
      hitSlop={10}
      onPress={() => navigate('UserSetting')}
      {...rest}
      style={[styles.link, containerStyle]}
    >
      <Text style={styles.text}>{i18n.t('NotificationSetting')}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-end' },
  text: { fontWeight: 'bold', color: ThemeColors.darkGray },
});
