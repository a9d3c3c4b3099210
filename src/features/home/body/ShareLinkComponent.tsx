import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { ShareLinkInfo } from '@/api/users/records';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { sharing } from '@/platform/sharing';
import { Icon, PressableOpacity, softShadow, Text, ThemeColors } from '@/ui';

interface ShareLinkComponentProps {
  shareLink: ShareLinkInfo;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Lets the player tell a friend about the game. */
export function ShareLinkComponent({
  shareLink: { title, link, shareMessage },
  containerStyle,
  textStyle,
}: ShareLinkComponentProps) {
  const share = async () => {
    try {
      const result = await sharing.shareText(`${shareMessage} ${link}`);
      if (result === 'copied') alert(i18n.t('ShareLinkCopied'));
    } catch (error) {
      console.log('The link could not be shared:', error);
    }
  };
  return (
    <PressableOpacity activeOpacity={0.6} onPress={() => void share()} style={[styles.pill, containerStyle]}>
      <Icon name="share-social" size={18} color={ThemeColors.primary} />
      <Text style={[styles.text, textStyle]}>{title}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 13,
    paddingHorizontal: 22,
    borderRadius: 100,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  text: { fontSize: 15, fontWeight: 'bold' },
});
