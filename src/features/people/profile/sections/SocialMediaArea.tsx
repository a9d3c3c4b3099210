import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserSocialMedia } from '@/api/records';
import { addressOfLink } from '@/api/users/links/protocol';
import { SocialMediaId, type ItemProfileTheme } from '@/api/users/records';
import { i18n, type TextKey } from '@/i18n';
import { links } from '@/platform/links';
import { Picture, PressableOpacity, ThemeColors, useBusy } from '@/ui';

type ThemeLogos = Pick<
  ItemProfileTheme,
  'tiktokImagePath' | 'youtubeImagePath' | 'kakaoImagePath' | 'discordImagePath'
>;

interface SocialMediaAreaProps {
  userSocialMediaList: readonly UserSocialMedia[] | undefined;
  /** The services' logos in the style of the player's theme. */
  itemProfileThemeSocialImage: ThemeLogos | null | undefined;
}

/** Links to a player's pages on other services. A link that leads to no page of its service is left out. */
export const SocialMediaArea = memo(function SocialMediaArea({
  userSocialMediaList = [],
  itemProfileThemeSocialImage,
}: SocialMediaAreaProps) {
  const [, run] = useBusy();
  const pages = userSocialMediaList.flatMap(({ id, url, socialMedia }) => {
    const address = addressOfLink(socialMedia.id, url);
    return address ? [{ id, address, socialMedia }] : [];
  });
  if (pages.length === 0) return null;
  return (
    <View style={styles.row}>
      {pages.map(({ id, address, socialMedia }) => (
        <PressableOpacity
          key={id}
          role="link"
          aria-label={i18n.t(socialMedia.name as TextKey)}
          activeOpacity={0.6}
          onPress={() => void run(() => links.openLink(address))}
          style={[styles.tile, !itemProfileThemeSocialImage && styles.framed]}
        >
          {itemProfileThemeSocialImage ? (
            <Picture
              source={themeLogo(itemProfileThemeSocialImage, socialMedia.id)}
              size={45}
              style={styles.full}
            />
          ) : (
            <Picture source={socialMedia.imagePath} size={32} style={styles.logo} />
          )}
        </PressableOpacity>
      ))}
    </View>
  );
});

function themeLogo(logos: ThemeLogos, service: number): string {
  if (service === Number(SocialMediaId.Tiktok)) return logos.tiktokImagePath;
  if (service === Number(SocialMediaId.Youtube)) return logos.youtubeImagePath;
  return service === Number(SocialMediaId.Kakao) ? logos.kakaoImagePath : logos.discordImagePath;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  tile: { width: 45, height: 45, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
  framed: { borderWidth: 1.5, borderColor: ThemeColors.line, backgroundColor: ThemeColors.white },
  logo: { width: 31, height: 31 },
  full: { width: 45, height: 45 },
});
