import { StyleSheet } from 'react-native';
import { CREATOR_GUIDE_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { links } from '@/platform/links';
import { PressableOpacity, Text, ThemeColors } from '@/ui';

/** Invites players to design goods for the shop themselves. The guide is written in Korean only. */
export function GoodsFooter() {
  const text = i18n.t('InventoryDiscalimer');
  if (i18n.language !== 'ko') return <Text style={styles.text}>{text}</Text>;
  return (
    <PressableOpacity role="link" activeOpacity={0.5} onPress={() => void links.openLink(CREATOR_GUIDE_URL)}>
      <Text style={[styles.text, styles.link]}>{text}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  text: {
    paddingVertical: 20,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: ThemeColors.darkGray,
  },
  link: { textDecorationLine: 'underline' },
});
