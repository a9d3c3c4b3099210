import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { throwIfRefused } from '@/api/throwIfRefused';
import { CollectionAPI, type CollectionInfo } from '@/api/collections';
import { CollectionItemComponent, ItemDetailOverlay, type FidgetToShow } from '@/features/fidgets/items';
import {
  CommonCenterModal,
  CornerCross,
  Picture,
  SCREEN_HEIGHT,
  SCREEN_WIDTH,
  Text,
  ThemeColors,
} from '@/ui';
import { PageContent, usePageData } from '@/ui/page';

interface CollectionItemModalProps {
  /** The modal is open while there is one. */
  collection: CollectionInfo | undefined;
  onClose: () => void;
}

/** The fidgets of a collection that a player shows on their profile. */
export const CollectionItemModal = ({ collection, onClose }: CollectionItemModalProps) => (
  <CommonCenterModal isModal={!!collection} onBackdropPress={onClose} label={collection?.name}>
    {collection && <CollectionFidgets collection={collection} onClose={onClose} />}
  </CommonCenterModal>
);

function CollectionFidgets({ collection, onClose }: { collection: CollectionInfo; onClose: () => void }) {
  const page = usePageData(
    async () =>
      (await throwIfRefused(CollectionAPI.getCollectionItems({ collectionId: collection.id })))
        .collectionItems,
    [collection.id],
  );
  const [itemToShow, setItemToShow] = useState<FidgetToShow>();
  return (
    <View style={styles.box}>
      <Picture source={collection.thumbnailPath} size={60} contentFit="cover" style={styles.picture} />
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {collection.name}
      </Text>
      <CornerCross onPress={onClose} />
      <View style={styles.content}>
        <PageContent page={page}>
          {(entries) => (
            <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
              {entries.map(({ item }) => (
                <CollectionItemComponent
                  key={item.id}
                  item={item}
                  onPress={() => setItemToShow({ ...item, count: 1 })}
                />
              ))}
            </ScrollView>
          )}
        </PageContent>
      </View>
      <ItemDetailOverlay itemToShow={itemToShow} setItemToShow={setItemToShow} showCount={false} />
    </View>
  );
}

const WIDTH = SCREEN_WIDTH * 0.9;
const CELL = 83;
const COLUMNS = Math.floor(WIDTH / CELL);

const styles = StyleSheet.create({
  box: { width: WIDTH, height: SCREEN_HEIGHT * 0.7, paddingTop: 20, alignItems: 'center', gap: 8 },
  picture: { width: 60, height: 60, borderRadius: 30 },
  name: {
    maxWidth: '80%',
    fontSize: 18,
    fontWeight: 'bold',
    color: ThemeColors.titleActive,
    textAlign: 'center',
  },
  content: { flex: 1, alignSelf: 'stretch' },
  grid: {
    width: COLUMNS * CELL,
    justifyContent: 'center',
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: 8,
    paddingBottom: 24,
  },
});
