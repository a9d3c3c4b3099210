import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { askStoreAgain } from '@/session';
import { useBusy } from '@/ui';
import { EmptyState } from '@/ui/page';

/** In place of the packs while the phone's store does not answer. */
export function StoreTrouble() {
  const [isBusy, run] = useBusy();
  return (
    <EmptyState
      text={i18n.t('StoreUnreachable')}
      buttonText={i18n.t('LabelTryAgain')}
      isBusy={isBusy}
      onPress={() => void run(askStoreAgain)}
      containerStyle={styles.box}
    />
  );
}

const styles = StyleSheet.create({ box: { paddingVertical: 10 } });
