import { ScrollView, StyleSheet, View } from 'react-native';
import type { NoticeShopEntry } from '@/api/shop/records';
import { i18n } from '@/i18n';
import { SCREEN_WIDTH } from '@/ui';
import { HomeSectionContainer } from './HomeSectionContainer';
import { NoticeShopItem } from './NoticeShopItem';

interface NoticeShopDisplayProps {
  notices: readonly NoticeShopEntry[];
  onClose: (id: number) => void;
  openShop: (tab: number) => void;
}

const EDGE = 25;

/** Cards for parties, games and the shop. They are side by side, so that another one does not push the page below down. */
export function NoticeShopDisplay({ notices, onClose, openShop }: NoticeShopDisplayProps) {
  if (notices.length === 0) return null;
  return (
    <HomeSectionContainer title={`${i18n.t('Update')} 🔥`}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.cards}
      >
        {notices.map((notice) => (
          <View key={notice.id} style={notices.length > 1 ? styles.oneOfMany : styles.single}>
            <NoticeShopItem notice={notice} onClose={() => onClose(notice.id)} openShop={openShop} />
          </View>
        ))}
      </ScrollView>
    </HomeSectionContainer>
  );
}

const styles = StyleSheet.create({
  // Space for the cards' shadows.
  strip: { marginHorizontal: -EDGE, marginTop: -8 },
  cards: { gap: 12, paddingHorizontal: EDGE, paddingTop: 8, paddingBottom: 12 },
  single: { width: SCREEN_WIDTH - 2 * EDGE },
  oneOfMany: { width: SCREEN_WIDTH * 0.78 },
});
