import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import type { PagedListHandle } from '../helpers/createPagedList';
import { ThemeColors } from '../theme';
import { PillButton } from './PillButton';

interface PagedFootProps {
  list: Pick<PagedListHandle<unknown>, 'isLoadingMore' | 'failed' | 'loadMore'>;
  color?: string;
}

/** Shown below the last entry: a spinner while the next page loads, or a button to try again if that has failed. */
export function PagedFoot({ list, color = ThemeColors.primary }: PagedFootProps) {
  const { isLoadingMore, failed, loadMore } = list;
  return (
    <View style={styles.foot}>
      {isLoadingMore ? (
        <ActivityIndicator color={color} aria-label={i18n.t('LabelLoading')} />
      ) : (
        failed === 'loadMore' && (
          <PillButton text={i18n.t('LabelTryAgain')} tone="soft" onPress={() => void loadMore()} />
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { minHeight: 54, alignItems: 'center', justifyContent: 'center' },
});
