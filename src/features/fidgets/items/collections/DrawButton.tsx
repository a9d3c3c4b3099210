import { StyleSheet } from 'react-native';
import type { CollectionInfo } from '@/api/collections/records';
import { i18n } from '@/i18n';
import { navigate } from '@/session';
import { glossy, letterRim, PressableOpacity, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';
import { CollectionThumbnail } from '../tile/CollectionThumbnail';

/** Opens the draw from a collection; floats over the list of its fidgets. */
export function DrawButton({ collection }: { collection: CollectionInfo }) {
  return (
    <PressableOpacity
      activeOpacity={0.9}
      onPress={() => navigate('DrawItem', { collection })}
      style={styles.pill}
    >
      <CollectionThumbnail
        collection={collection}
        hideName
        disabled
        containerStyle={styles.thumbnail}
        imageStyle={styles.picture}
      />
      <Text style={styles.text}>{i18n.t('Draw')}</Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  pill: {
    position: 'absolute',
    bottom: 30,
    alignSelf: 'center',
    width: SCREEN_WIDTH / 2,
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 27,
    backgroundColor: ThemeColors.primary,
    ...glossy,
  },
  thumbnail: { width: 35, marginHorizontal: 0 },
  picture: { width: 35, height: 35 },
  text: { fontSize: 19, fontWeight: 'bold', color: ThemeColors.white, ...letterRim },
});
