import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import type { ItemInfo } from '@/api/items/records';
import { Picture } from '@/ui';
import { hasLongBadge, hasRarity } from './rarityLook';

interface RarityBadgeProps {
  item: Pick<ItemInfo, 'rarityInfoId' | 'rarityInfo'>;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  /** Only for the one-letter form. */
  shortContainerStyle?: StyleProp<ViewStyle>;
  shortImageStyle?: StyleProp<ImageStyle>;
}

/** The small sign of a rarity in the lower right corner of a tile; common fidgets have none. */
export function RarityBadge({
  item: { rarityInfoId, rarityInfo },
  containerStyle,
  imageStyle,
  shortContainerStyle,
  shortImageStyle,
}: RarityBadgeProps) {
  if (!hasRarity(rarityInfoId)) return null;
  const isLong = hasLongBadge(rarityInfoId);
  return (
    <View
      pointerEvents="none"
      style={[styles.box, !isLong && styles.shortBox, containerStyle, !isLong && shortContainerStyle]}
    >
      <Picture
        source={rarityInfo?.badgeImagePath}
        size={40}
        style={[isLong ? styles.long : styles.short, imageStyle, !isLong && shortImageStyle]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', right: 0, width: 40, alignItems: 'center' },
  shortBox: { alignItems: 'flex-end' },
  long: { width: 40, height: 11 },
  short: { width: 24, height: 13 },
});
