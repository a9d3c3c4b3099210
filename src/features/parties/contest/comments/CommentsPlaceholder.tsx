import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';
import { PillButton } from '@/ui/page';
import type { Comments } from './useComments';

/** Shown in place of comments: they are loading, could not be loaded, or there are none yet. */
export function CommentsPlaceholder({ comments }: { comments: Comments }) {
  const { isLoaded, failed, isReloading, reload, pinned, isBarred } = comments;
  if (failed && !isLoaded) {
    return (
      <View style={styles.box}>
        <Text style={styles.failed}>{i18n.t('PageFailed')}</Text>
        <PillButton text={i18n.t('LabelTryAgain')} isBusy={isReloading} onPress={() => void reload()} />
      </View>
    );
  }
  if (!isLoaded) {
    return (
      <View style={styles.box}>
        <ActivityIndicator size="large" color={ThemeColors.primary} aria-label={i18n.t('LabelLoading')} />
      </View>
    );
  }
  // `CommentsHead` shows the pinned comment, or that the player is barred from the comments.
  return pinned || isBarred ? null : <Text style={styles.none}>{i18n.t('NoCommentsGuide')}</Text>;
}

const styles = StyleSheet.create({
  box: { height: 200, alignItems: 'center', justifyContent: 'center', gap: 14 },
  failed: { textAlign: 'center', color: ThemeColors.darkGray },
  none: { marginTop: 20, marginHorizontal: 30, textAlign: 'center', fontSize: 15, color: '#0B7FC4' },
});
