import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';
import { GatePage } from './GatePage';

export function ServerErrorScreen() {
  return (
    <GatePage>
      <Text style={styles.message}>{i18n.t('ServerErrorMessage')}</Text>
      <Text style={styles.contact}>{i18n.t('ContactTo')}</Text>
    </GatePage>
  );
}

const styles = StyleSheet.create({
  message: {
    marginTop: 20,
    fontSize: 15,
    fontWeight: 'bold',
    lineHeight: 20,
    textAlign: 'center',
    color: ThemeColors.darkGray,
  },
  contact: { marginTop: 15, fontSize: 15, lineHeight: 20, textAlign: 'center', color: ThemeColors.gray },
});
