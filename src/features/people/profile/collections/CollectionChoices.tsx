import { ScrollView, StyleSheet } from 'react-native';
import type { CollectionWithCompletion } from '@/api/collections';
import { CollectionThumbnail } from '@/features/fidgets/items';

interface CollectionChoicesProps {
  candidates: readonly CollectionWithCompletion[];
  onPress: (collection: CollectionWithCompletion) => void;
}

/** The collections that the player could show; incomplete ones are paler. */
export const CollectionChoices = ({ candidates, onPress }: CollectionChoicesProps) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
    {candidates.map((collection) => (
      <CollectionThumbnail
        key={collection.id}
        collection={collection}
        hideName
        isActivated={collection.activated}
        onPressCollection={() => onPress(collection)}
        containerStyle={styles.cell}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingVertical: 12 },
  cell: { marginVertical: 5 },
});
