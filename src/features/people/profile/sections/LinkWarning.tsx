import { StyleSheet } from 'react-native';
import type { UserSocialMedia } from '@/api/records';
import type { ItemProfileTheme } from '@/api/users/records';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';

interface LinkWarningProps {
  links: readonly UserSocialMedia[] | undefined;
  theme: ItemProfileTheme | null | undefined;
}

/** Warns viewers if a profile has links: they may lead to somebody else's pages. */
export function LinkWarning({ links, theme }: LinkWarningProps) {
  if (!links?.some(({ url }) => url !== '')) return null;
  return (
    <Text style={[styles.warning, theme && { color: theme.usernameTextColor }]}>
      {i18n.t('SocialMediaFraudWarning')}
    </Text>
  );
}

const styles = StyleSheet.create({
  warning: { fontSize: 13, color: ThemeColors.lightblueGray, textAlign: 'center' },
});
