import { StyleSheet } from 'react-native';
import type { TradeRoom } from '@/api/trades/protocol';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';
import { useTrade } from '../protocol';

export function RoomTitle({ room }: { room: TradeRoom }) {
  const title = useTrade(room, (state) => state.roomInfo.title);
  const fallback = i18n.t(room.isRandom() ? 'DefaultRandomTradeTitle' : 'DefaultTradeTitle');
  return (
    <Text role="heading" numberOfLines={1} style={styles.title}>
      {title || fallback}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1, marginLeft: 6, fontSize: 18, fontWeight: 'bold', color: ThemeColors.titleActive },
});
