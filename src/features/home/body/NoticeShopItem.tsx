import { StyleSheet, View } from 'react-native';
import { LandingType, type NoticeShopEntry } from '@/api/shop/records';
import { SHOP_ITEM_LIST } from '@/features/shop';
import { i18n } from '@/i18n';
import { links } from '@/platform/links';
import { openDeepLink } from '@/session';
import { Icon, Picture, PressableOpacity, softShadow, Text, ThemeColors, useBusy } from '@/ui';

interface NoticeShopItemProps {
  notice: NoticeShopEntry;
  onClose: () => void;
  openShop: (tab: number) => void;
}

/** An announcement: leads to a tab of the shop, to a game or to a page outside the app, until the player closes it. */
export function NoticeShopItem({ notice, onClose, openShop }: NoticeShopItemProps) {
  const { title, description, imagePath, landingType, landingPath } = notice;
  const [, run] = useBusy();
  const handlePress = () => {
    if (landingType === LandingType.Link)
      return void (openDeepLink(landingPath) || run(() => links.openLink(landingPath)));
    const tab = SHOP_ITEM_LIST.findIndex((word) => word === landingPath);
    if (landingType === LandingType.InAppShop && tab >= 0) openShop(tab);
  };
  return (
    <View style={styles.card}>
      <PressableOpacity
        activeOpacity={0.7}
        aria-label={`${title}. ${description}`}
        onPress={handlePress}
        style={styles.body}
      >
        {imagePath !== '' && <Picture source={imagePath} size={110} style={styles.picture} />}
        <View style={styles.words}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.description}>{description}</Text>
        </View>
      </PressableOpacity>
      <PressableOpacity
        activeOpacity={0.6}
        hitSlop={10}
        aria-label={i18n.t('CloseNews', { title })}
        onPress={onClose}
        style={styles.close}
      >
        <Icon name="close" size={18} color={ThemeColors.lightblueGray} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: 20, backgroundColor: ThemeColors.white, ...softShadow },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 10, paddingRight: 30 },
  picture: { width: 84, height: 84 },
  words: { flex: 1, gap: 5 },
  title: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.titleActive },
  description: { fontSize: 13, lineHeight: 18, color: ThemeColors.darkGray },
  close: { position: 'absolute', top: 8, right: 8, padding: 4 },
});
