import { StyleSheet } from 'react-native';
import { Text, ThemeColors } from '@/ui';

interface HintProps {
  text: string;
  isError: boolean;
}

/** A line under a field: quiet guidance, or what is still wrong. */
export const Hint = ({ text, isError }: HintProps) => (
  <Text aria-live="polite" style={[styles.hint, isError && styles.error]}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  hint: {
    minHeight: 16,
    marginLeft: 6,
    marginBottom: 8,
    fontSize: 12,
    lineHeight: 16,
    color: ThemeColors.darkGray,
  },
  error: { color: ThemeColors.errorLight },
});
