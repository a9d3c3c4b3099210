import { FlatList, StyleSheet } from 'react-native';
import type { Emoticon } from '@/api/shop/records';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

interface EmoticonListProps {
  /** Undefined while the packs load. */
  emoticons: readonly Emoticon[] | undefined;
  onEmoticonPress: (sticker: Emoticon) => () => void;
}

const MARGIN = 5;
const PICTURE = { width: 96, height: 54 };
const columns = Math.floor(SCREEN_WIDTH / (PICTURE.width + 2 * MARGIN));

/** The stickers of one pack, or those that the player sent last (at first there are none). */
export function EmoticonList({ emoticons, onEmoticonPress }: EmoticonListProps) {
  return (
    <FlatList
      data={emoticons}
      keyExtractor={({ id }) => String(id)}
      numColumns={columns}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.content}
      ListEmptyComponent={emoticons && <Text style={styles.empty}>{i18n.t('NoRecentStickers')}</Text>}
      renderItem={({ item }) => (
        <PressableOpacity
          activeOpacity={0.6}
          aria-label={item.name}
          onPress={onEmoticonPress(item)}
          style={styles.cell}
        >
          <Picture source={item.thumbnailPath} size={PICTURE.width} style={styles.picture} />
        </PressableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingVertical: 8 },
  cell: { margin: MARGIN },
  picture: { ...PICTURE, borderRadius: 10 },
  empty: { marginTop: 40, fontSize: 14, color: ThemeColors.lightblueGray, textAlign: 'center' },
});
