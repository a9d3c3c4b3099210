import { StyleSheet } from 'react-native';
import { TradeType, type TradeLogEntry } from '@/api/trades/records';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';

/** Marks trades for a mystery box. */
export const MysteryBoxTag = ({ log }: { log: TradeLogEntry }) =>
  log.tradeType === TradeType.Random && <Text style={styles.tag}>{i18n.t('Random')}</Text>;

const styles = StyleSheet.create({
  tag: {
    paddingHorizontal: 9,
    paddingVertical: 3,
    borderRadius: 11,
    overflow: 'hidden',
    fontSize: 12,
    fontWeight: 'bold',
    color: ThemeColors.white,
    backgroundColor: ThemeColors.skyBlue,
  },
});
