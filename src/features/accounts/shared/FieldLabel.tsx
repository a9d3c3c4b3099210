import { StyleSheet } from 'react-native';
import { Text, ThemeColors } from '@/ui';

/** The words above a field. Screen readers get the same words from the field itself. */
export const FieldLabel = ({ text, isSmall }: { text: string; isSmall?: boolean }) => (
  <Text aria-hidden style={[styles.label, isSmall && styles.small]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  label: { marginLeft: 6, fontSize: 17, color: ThemeColors.body },
  small: { fontSize: 14 },
});
