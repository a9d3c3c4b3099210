import { StyleSheet, View } from 'react-native';
import type { TradeLogEntry } from '@/api/trades/records';
import { i18n } from '@/i18n';
import { ImageAssets, Picture, Text, ThemeColors } from '@/ui';
import { countUnits } from './tradeTexts';

interface UnitCountProps {
  items: TradeLogEntry['sentItems'];
  direction: 'receive' | 'give';
}

/** How many fidgets the player received or gave. */
export function UnitCount({ items, direction }: UnitCountProps) {
  const count = countUnits(items);
  const name = i18n.t(direction === 'receive' ? 'ReceivedFidgets' : 'GivenFidgets');
  return (
    <View role="img" aria-label={`${name} ${count}`} style={styles.row}>
      <Picture source={ImageAssets[direction]} size={18} style={styles.icon} />
      <Text style={[styles.count, { color: ThemeColors[direction] }]}>{count}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 18, height: 18 },
  count: { fontSize: 17, fontWeight: 'bold' },
});
