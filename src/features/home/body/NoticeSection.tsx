import { StyleSheet } from 'react-native';
import type { HomeNotice } from '@/api/users/records';
import { i18n } from '@/i18n';
import { links } from '@/platform/links';
import { openDeepLink } from '@/session';
import { Icon, PressableOpacity, softShadow, Text, ThemeColors, useBusy } from '@/ui';
import { HomeSectionContainer } from './HomeSectionContainer';

/** News from the makers. A link to one of the app's screens opens that screen, any other a page outside the app. */
export function NoticeSection({ notices }: { notices: readonly HomeNotice[] }) {
  const [, run] = useBusy();
  return (
    <HomeSectionContainer title={i18n.t('Notices')}>
      {notices.map(({ id, title, link }) => (
        <PressableOpacity
          key={id}
          role="link"
          activeOpacity={0.6}
          onPress={() => void (openDeepLink(link) || run(() => links.openLink(link)))}
          style={styles.notice}
        >
          <Text style={styles.title}>{title}</Text>
          <Icon name="chevron-forward" size={16} color={ThemeColors.primaryLight} />
        </PressableOpacity>
      ))}
    </HomeSectionContainer>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 8,
    paddingVertical: 13,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  title: { flex: 1, fontSize: 14, fontWeight: 'bold', color: ThemeColors.primary },
});
