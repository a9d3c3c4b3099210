import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { links } from '@/platform/links';
import { Picture, PressableOpacity, softShadow } from '@/ui';

interface CommercialBannerProps {
  commercialInfo: { bannerImagePath: string; link: string } | undefined;
}

/** A banner that opens a web page: an interview with one of the game's artists. */
export function CommercialBanner({ commercialInfo }: CommercialBannerProps) {
  if (!commercialInfo?.bannerImagePath) return null;
  return (
    <PressableOpacity
      role="link"
      activeOpacity={0.8}
      aria-label={i18n.t('BirthdayStory')}
      onPress={() => void links.openLink(commercialInfo.link)}
      style={styles.banner}
    >
      <Picture source={commercialInfo.bannerImagePath} size={320} style={styles.picture} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  banner: {
    alignSelf: 'center',
    width: 320,
    height: 90,
    marginTop: 16,
    borderRadius: 20,
    overflow: 'hidden',
    ...softShadow,
  },
  picture: { width: 320, height: 90 },
});
