import { StyleSheet, View } from 'react-native';
import { Text, ThemeColors } from '@/ui';

interface FieldTitleProps {
  text: string;
  length: number;
  limit: number;
}

/** The name of a field, and how much of it is used. */
export const FieldTitle = ({ text, length, limit }: FieldTitleProps) => (
  <View style={styles.row}>
    <Text style={styles.title}>{text}</Text>
    <Text style={styles.count}>{`${length} / ${limit}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 6, paddingBottom: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.titleActive },
  count: { fontSize: 14, color: ThemeColors.lightblueGray },
});
