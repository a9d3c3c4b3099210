import { View, type ViewStyle } from 'react-native';
import { isRarerThanCommon } from '@/api/items/records';
import { Picture, ThemeColors } from '@/ui';
import { FRAME_OPACITY, placeFrame, type RarityFrameProps } from './rarityLook';

/** The rim around a tile. It is filled with the picture of the fidget's rarity, or white for common fidgets. */
export function RarityFrame({
  item: { rarityInfoId, rarityInfo },
  width,
  height,
  isPlain = false,
  style,
}: RarityFrameProps) {
  return (
    <View pointerEvents="none" style={[placeFrame(width, height), white, style]}>
      {!isPlain && isRarerThanCommon(rarityInfoId) && (
        <Picture source={rarityInfo?.backgroundImagePath} size={60} contentFit="fill" style={picture} />
      )}
    </View>
  );
}

const white: ViewStyle = { backgroundColor: ThemeColors.white, overflow: 'hidden' };
const picture = { width: '100%', height: '100%', opacity: FRAME_OPACITY } as const;
