import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { hasStore } from '@/platform/billing';
import { askStoreAgain } from '@/session';
import { useBusy } from '@/ui';
import { EmptyState } from '@/ui/page';

/** In place of the packs: the phone's store does not answer, or there is none, as in the browsers of a release. */
export function StoreTrouble() {
  const [isBusy, run] = useBusy();
  if (!hasStore) return <EmptyState text={i18n.t('SoldOnPhones')} containerStyle={styles.box} />;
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
