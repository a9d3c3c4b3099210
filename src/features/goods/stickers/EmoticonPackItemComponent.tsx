import { StyleSheet, View } from 'react-native';
import type { ShopEmoticonPack } from '@/api/shop/records';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { Picture, PressableOpacity, softShadow, Text, ThemeColors } from '@/ui';
import { CubePriceView } from '../deal/CubePriceView';
import { OwnedOrNewMark } from '../deal/OwnedOrNewMark';
import { ownsPack } from './ownsPack';

interface EmoticonPackItemComponentProps {
  item: ShopEmoticonPack;
  onPress: () => void;
}

/** A sticker pack, as a row as wide as the page. */
export function EmoticonPackItemComponent({ item, onPress }: EmoticonPackItemComponentProps) {
  const { id, name, nickname, thumbnailPath, price, fakePrice, isNew } = item;
  const isOwned = useAuth((state) => ownsPack(state, id));
  return (
    <PressableOpacity
      activeOpacity={0.4}
      aria-label={`${name}, ${isOwned ? i18n.t('AlreadyOwned') : i18n.t('CubeAmount', { cube: price })}`}
      onPress={onPress}
      style={styles.row}
    >
      <Picture source={thumbnailPath} size={WIDTH} style={styles.picture} />
      <View style={styles.words}>
        <OwnedOrNewMark isNew={isNew} isOwned={isOwned} />
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text numberOfLines={1} style={styles.creator}>
          {nickname}
        </Text>
        <CubePriceView fakePrice={fakePrice} price={price} containerStyle={styles.price} />
      </View>
    </PressableOpacity>
  );
}

const WIDTH = 158;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 10,
    borderRadius: 22,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  picture: { width: WIDTH, height: (WIDTH * 9) / 16, borderRadius: 14 },
  words: { flex: 1, gap: 3 },
  name: { fontSize: 16, lineHeight: 20, fontWeight: 'bold' },
  creator: { fontSize: 12, fontWeight: 'bold', color: ThemeColors.darkGray },
  price: { alignSelf: 'flex-start' },
});
