import { StyleSheet, View } from 'react-native';
import type { CollectionWithCompletion } from '@/api/collections';
import { i18n } from '@/i18n';
import { Icon, Picture, PressableOpacity, Text, ThemeColors } from '@/ui';

interface SelectedStripProps {
  selected: readonly CollectionWithCompletion[];
  onRemove: (collection: CollectionWithCompletion) => void;
}

/** The collections chosen for the shelf, from left to right. */
export const SelectedStrip = ({ selected, onRemove }: SelectedStripProps) => (
  <View style={styles.strip}>
    {selected.length === 0 && <Text style={styles.hint}>{i18n.t('EmptySelectedCollectionMessage')}</Text>}
    {selected.map((collection) => (
      <PressableOpacity
        key={collection.id}
        activeOpacity={0.6}
        aria-label={i18n.t('LabelTakeDown', { name: collection.name })}
        onPress={() => onRemove(collection)}
      >
        <Picture source={collection.thumbnailPath} size={46} contentFit="cover" style={styles.picture} />
        <View style={styles.badge}>
          <Icon name="close" size={13} color={ThemeColors.white} />
        </View>
      </PressableOpacity>
    ))}
  </View>
);

const styles = StyleSheet.create({
  strip: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 74,
    borderBottomWidth: 1,
    borderBottomColor: ThemeColors.line,
  },
  hint: { fontSize: 15, color: ThemeColors.lightblueGray },
  picture: { width: 46, height: 46, borderRadius: 23 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -5,
    width: 19,
    height: 19,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.primary,
  },
});
