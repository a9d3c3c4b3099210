import { StyleSheet } from 'react-native';
import { ThemeColors } from '@/ui';

/** The words of all stages. */
export const phoneStyles = StyleSheet.create({
  guide: { fontSize: 18, lineHeight: 28, color: ThemeColors.body },
  strong: { fontSize: 20, fontWeight: 'bold', color: ThemeColors.titleActive },
});
