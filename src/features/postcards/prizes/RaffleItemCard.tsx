import { StyleSheet, View } from 'react-native';
import type { RaffleItem } from '@/api/secondAnniversary';
import { RARITY_INFO_ID } from '@/api/items/records';
import { i18n } from '@/i18n';
import { FontText, Picture, PressableOpacity, SCREEN_HEIGHT, Text, ThemeColors } from '@/ui';

export const ITEM_COMPONENT_DEFAULT_WIDTH = 70;
export const ITEM_COMPONENT_DEFAULT_HEIGHT = 85;

interface RaffleItemCardProps {
  item: RaffleItem['item'];
  imageSource: string;
  badgeCount: number;
  isChosen?: boolean;
  /** Without it the card takes no presses. */
  onPress?: () => void;
  width?: number;
  height?: number;
  /** Otherwise the frame of its rarity. */
  rarityBorderImage?: string;
  scaleFactor?: number;
}

/** A fidget that can be won, and how many of it there are. */
export function RaffleItemCard({
  item: { name, rarityInfo, rarityInfoId },
  imageSource,
  badgeCount,
  isChosen,
  onPress,
  width = ITEM_COMPONENT_DEFAULT_WIDTH,
  height = ITEM_COMPONENT_DEFAULT_HEIGHT,
  rarityBorderImage = rarityInfo.backgroundImagePath,
  scaleFactor = 1,
}: RaffleItemCardProps) {
  const scaled = (points: number) => points * scaleFactor;
  const picture = scaled(0.62 * width);
  const badge = { width: scaled(0.035 * SCREEN_HEIGHT), height: scaled(0.01 * SCREEN_HEIGHT) };
  const label = i18n.t('RaffleCopies', { name, copies: badgeCount });
  return (
    <View style={{ width: scaled(width), height: scaled(height) }}>
      <Picture source={rarityBorderImage} size={scaled(height)} contentFit="fill" style={styles.frame} />
      <PressableOpacity
        {...(onPress ? { role: 'radio', 'aria-checked': isChosen } : { role: 'img' })}
        activeOpacity={0.4}
        onPress={onPress}
        disabled={!onPress}
        aria-label={label}
        style={styles.content}
      >
        <Picture source={imageSource} size={picture} style={{ width: picture, height: picture }} />
        {rarityInfoId !== RARITY_INFO_ID.COMMON && (
          <Picture source={rarityInfo.badgeImagePath} size={badge.width} style={[styles.rarity, badge]} />
        )}
        <FontText numberOfLines={1} style={[styles.name, { fontSize: scaled(11) }]}>
          {name}
        </FontText>
      </PressableOpacity>
      <View pointerEvents="none" style={[styles.count, { minWidth: scaled(20), height: scaled(20) }]}>
        <Text style={[styles.copies, { fontSize: scaled(0.0125 * SCREEN_HEIGHT) }]}>{badgeCount}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  rarity: { marginTop: -4 },
  name: { maxWidth: '92%', fontWeight: 'bold', textAlign: 'center' },
  count: {
    position: 'absolute',
    top: -6,
    right: -5,
    paddingHorizontal: 4,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.primary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  copies: { color: ThemeColors.white, fontWeight: 'bold' },
});
