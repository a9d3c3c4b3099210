import { ScrollView, StyleSheet, View } from 'react-native';
import { FidgetIndexAPI } from '@/api/fidgetIndex';
import { accepted } from '@/api/accepted';
import { i18n } from '@/i18n';
import { Page, PageContent, usePageData } from '@/ui/page';
import { FidgetIndexButton } from './FidgetIndexButton';

/** All fidget books, with how far the player has come in each. */
export function FidgetIndexScreen() {
  const page = usePageData(() => accepted(FidgetIndexAPI.getFidgetIndexList()));
  return (
    <Page title={i18n.t('FidgetIndex')}>
      <PageContent page={page}>
        {({ fidgetIndexList }) => (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.books}>
            {fidgetIndexList.map((fidgetIndex, at) => (
              <View key={fidgetIndex.id} style={styles.stop}>
                {at > 0 && <View style={styles.way} />}
                <FidgetIndexButton fidgetIndex={fidgetIndex} />
              </View>
            ))}
          </ScrollView>
        )}
      </PageContent>
    </Page>
  );
}

const styles = StyleSheet.create({
  books: { alignItems: 'center', paddingTop: 20, paddingBottom: 100 },
  stop: { alignItems: 'center' },
  way: { width: 4, height: 44, marginVertical: 15, borderRadius: 2, backgroundColor: '#E0D4F2' },
});
