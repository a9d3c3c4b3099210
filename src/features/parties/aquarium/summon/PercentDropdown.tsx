import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { PressableOpacity, softShadow, Text, ThemeColors } from '@/ui';

interface PercentDropdownProps {
  top: number;
  percent: string;
  setIsDropdownVisible: (isVisible: boolean) => void;
}

/** A note with the chance that the turtle brings a hidden fidget. A press closes it. */
export const PercentDropdown = ({ top, percent, setIsDropdownVisible }: PercentDropdownProps) => (
  <PressableOpacity
    activeOpacity={0.8}
    onPress={() => setIsDropdownVisible(false)}
    style={[styles.note, { top }]}
  >
    <Text style={styles.text}>{i18n.t('drawPercent', { percent })}</Text>
  </PressableOpacity>
);

const styles = StyleSheet.create({
  note: {
    position: 'absolute',
    right: 20,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: 'rgba(255, 255, 255, 0.9)',
    ...softShadow,
  },
  text: { fontSize: 14, fontWeight: 'bold', color: ThemeColors.titleActive },
});
