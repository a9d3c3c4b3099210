import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';
import type { ItemInfo } from '@/api/items/records';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { Text, ThemeColors } from '@/ui';
import { useCountdown } from '@/ui/clock';
import { describeExpiry, findAvailabilityEnd, isLastDay } from './expiry';

interface RemainTimerProps {
  item: ItemInfo;
  labelTextStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** How long a limited fidget can still be had. */
export function RemainTimer({ item, labelTextStyle, textStyle }: RemainTimerProps) {
  const regionCode = useAuth((state) => state.regionCode);
  const end = findAvailabilityEnd(item);
  const secondsLeft = useCountdown(end);
  if (!end || !secondsLeft) return null;
  const alarm = isLastDay(secondsLeft) && styles.alarm;
  return (
    <View style={styles.row}>
      <Text style={[labelTextStyle, alarm]}>{i18n.t('ItemExpiredAt')}</Text>
      <Text style={[textStyle, alarm]}>{describeExpiry(end, secondsLeft, regionCode)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, marginTop: 5 },
  alarm: { color: ThemeColors.alertRed },
});
