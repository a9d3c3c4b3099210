import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TradeLogEntry } from '@/api/trades/records';
import { ItemComponent, type FidgetToShow } from '@/features/fidgets/items';
import { i18n } from '@/i18n';
import { softShadow, Text, ThemeColors } from '@/ui';
import { countUnits } from './tradeTexts';

interface TradedFidgetsProps {
  /** Who gave them. */
  giver: ReactNode;
  items: TradeLogEntry['sentItems'];
  direction: 'receive' | 'give';
  onPressItem: (item: FidgetToShow) => void;
}

/** The fidgets that one of the two players gave. */
export function TradedFidgets({ giver, items, direction, onPressItem }: TradedFidgetsProps) {
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {giver}
        <View style={styles.sum}>
          <Text style={styles.name}>
            {i18n.t(direction === 'receive' ? 'ReceivedFidgets' : 'GivenFidgets')}
          </Text>
          <Text style={[styles.count, { color: ThemeColors[direction] }]}>
            {`${countUnits(items)}${i18n.t('CountNumber')}`}
          </Text>
        </View>
      </View>
      <View style={styles.tiles}>
        {items?.map(({ item, count }) => (
          <ItemComponent
            key={item.id}
            item={item}
            imageSource={item.imagePath}
            width={75}
            height={90}
            badgeCount={count}
            onPress={() => onPressItem({ ...item, count })}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 24,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  sum: { alignItems: 'flex-end' },
  name: { fontSize: 13, color: ThemeColors.lightblueGray },
  count: { fontSize: 18, fontWeight: 'bold' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8, marginTop: 14 },
});
