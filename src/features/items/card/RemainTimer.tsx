import { useEffect, useState } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import type { ItemInfo } from '@/api/items/records';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { Text, ThemeColors } from '@/ui';
import { describeExpiry, findRemainingTime, isLastDay } from './expiry';

interface RemainTimerProps {
  item: ItemInfo;
  containerStyle?: StyleProp<ViewStyle>;
  labelTextStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** How long a limited fidget can still be had. */
export function RemainTimer({ item, containerStyle, labelTextStyle, textStyle }: RemainTimerProps) {
  const regionCode = useAuth((state) => state.regionCode);
  const remaining = useRemainingTime(item);
  if (!item.expiredAt || remaining === 0) return null;
  const alarm = isLastDay(remaining) && styles.alarm;
  return (
    <View style={[styles.row, containerStyle]}>
      <Text style={[labelTextStyle, alarm]}>{i18n.t('ItemExpiredAt')}</Text>
      <Text style={[textStyle, alarm]}>{describeExpiry(item.expiredAt, remaining, regionCode)}</Text>
    </View>
  );
}

/** Read from the clock at every tick: while the app sleeps, ticks are missing. */
function useRemainingTime(item: ItemInfo): number {
  const [now, setNow] = useState(Date.now);
  const remaining = findRemainingTime(item, now);
  const isRunning = remaining > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);
  return remaining;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, marginTop: 5 },
  alarm: { color: ThemeColors.alertRed },
});
