import { StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import { hasLongBadge, isRarerThanCommon, type ItemInfo } from '@/api/items/records';
import { Picture } from '@/ui';

interface RarityBadgeProps {
  item: Pick<ItemInfo, 'rarityInfoId' | 'rarityInfo'>;
  /** The badge's position; the image styles set its size. */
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
  if (!isRarerThanCommon(rarityInfoId)) return null;
  const isLong = hasLongBadge(rarityInfoId);
  // One element for place and picture: a long list has hundreds of them.
  const place = [styles.corner, containerStyle, !isLong && shortContainerStyle] as StyleProp<ImageStyle>;
  return (
    <Picture
      source={rarityInfo?.badgeImagePath}
      size={40}
      style={[place, isLong ? styles.long : styles.short, imageStyle, !isLong && shortImageStyle]}
    />
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', right: 0 },
  long: { width: 40, height: 11 },
  short: { width: 24, height: 13 },
});
