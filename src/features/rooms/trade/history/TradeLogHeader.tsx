import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { useGoBack } from '@/session';
import { IconButton, Text, ThemeColors } from '@/ui';

/** The title of the trade history's pages, and a close button. */
export function TradeLogHeader({ title, isDark = false }: { title: string; isDark?: boolean }) {
  const goBack = useGoBack();
  return (
    <View style={styles.row}>
      <Text role="heading" style={[styles.title, isDark && styles.light]}>
        {title}
      </Text>
      <IconButton icon="close" label={i18n.t('LabelClose')} onPress={() => goBack()} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingTop: 8,
    paddingBottom: 10,
  },
  title: { fontSize: 20, fontWeight: 'bold', color: ThemeColors.titleActive },
  light: { color: ThemeColors.white },
});
