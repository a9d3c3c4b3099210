import { StyleSheet, View } from 'react-native';
import { PressableOpacity, Text, ThemeColors } from '@/ui';

interface ReportTypeItemProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

export const ReportTypeItem = ({ title, isSelected, onPress }: ReportTypeItemProps) => (
  <PressableOpacity
    role="radio"
    aria-checked={isSelected}
    activeOpacity={0.5}
    onPress={onPress}
    style={styles.row}
  >
    <View style={styles.ring}>
      <View style={[styles.dot, isSelected && styles.chosenDot]} />
    </View>
    <Text style={[styles.title, isSelected && styles.chosen]}>{title}</Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 46, paddingHorizontal: 16 },
  ring: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 2,
    borderColor: ThemeColors.lighterGray,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: ThemeColors.lighterGray },
  chosenDot: { backgroundColor: ThemeColors.primary },
  title: { flex: 1, fontSize: 15, color: ThemeColors.darkGray },
  chosen: { fontWeight: 'bold', color: ThemeColors.black },
});
