import { StyleSheet, View } from 'react-native';
import { Icon, PressableOpacity, Text, ThemeColors } from '@/ui';

interface AgreementRowProps {
  text: string;
  isChecked: boolean;
  onPress: () => void;
}

/** What the creator agrees to; a press anywhere ticks or unticks it. */
export const AgreementRow = ({ text, isChecked, onPress }: AgreementRowProps) => (
  <PressableOpacity
    role="checkbox"
    aria-checked={isChecked}
    activeOpacity={0.7}
    onPress={onPress}
    style={styles.row}
  >
    <View style={[styles.box, isChecked && styles.checked]}>
      <Icon name="checkmark" size={22} color={isChecked ? ThemeColors.white : ThemeColors.lightGray} />
    </View>
    <Text style={styles.text}>{text}</Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  box: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: ThemeColors.lightGray,
    borderRadius: 20,
    backgroundColor: ThemeColors.white,
  },
  checked: { borderColor: ThemeColors.primary, backgroundColor: ThemeColors.primary },
  text: { flex: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ThemeColors.black },
});
