import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { ItemInfo } from '@/api/items/records';
import { Picture, ThemeColors } from '@/ui';
import { hasRarity, RIM } from './rarityLook';

interface RarityFrameProps {
  item: Pick<ItemInfo, 'rarityInfoId' | 'rarityInfo'>;
  /** Of the tile that stands in the frame. */
  width: number;
  height: number;
  /** Leaves the picture out. */
  isPlain?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The rim around a tile, in the picture of its rarity; white around common fidgets. */
export function RarityFrame({
  item: { rarityInfoId, rarityInfo },
  width,
  height,
  isPlain = false,
  style,
}: RarityFrameProps) {
  const outer = {
    left: -RIM.width / 2,
    top: -RIM.height / 2,
    width: width + RIM.width,
    height: height + RIM.height,
  };
  return (
    <View pointerEvents="none" style={[styles.frame, outer, style]}>
      {!isPlain && hasRarity(rarityInfoId) && (
        <>
          <Picture
            source={rarityInfo?.backgroundImagePath}
            size={60}
            contentFit="fill"
            style={[styles.picture, { width: outer.width, height: outer.height }]}
          />
          <View style={[styles.middle, { width, height }]} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: ThemeColors.white,
  },
  picture: { position: 'absolute', borderRadius: 10, opacity: 0.4 },
  middle: { borderRadius: 8, backgroundColor: ThemeColors.white },
});
