import { StyleSheet, View } from 'react-native';
import { timeStampToDay } from '@/i18n/time';
import { Text, ThemeColors } from '@/ui';

export const DayLine = ({ time }: { time: number }) => (
  <View style={styles.row}>
    <View style={styles.rule} />
    <Text style={styles.day}>{timeStampToDay(time)}</Text>
    <View style={styles.rule} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginVertical: 14, opacity: 0.6 },
  rule: { flex: 1, height: 1, backgroundColor: ThemeColors.primaryLight },
  day: { fontSize: 13, color: ThemeColors.body },
});
