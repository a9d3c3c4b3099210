import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { useGoBack } from '@/session';
import { Icon, PressableOpacity, Text, ThemeColors } from '@/ui';

/** The back arrow and the title as one button. */
export function BackTitle({ title }: { title: string }) {
  const goBack = useGoBack();
  return (
    <PressableOpacity
      activeOpacity={0.5}
      hitSlop={8}
      onPress={() => goBack()}
      aria-label={i18n.t('LabelBack')}
      style={styles.row}
    >
      <Icon name="chevron-back" size={25} color={ThemeColors.black} />
      <Text style={styles.title}>{title}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginTop: 10, marginLeft: 14 },
  title: { paddingHorizontal: 4, fontSize: 22, fontWeight: '600', color: ThemeColors.black },
});
