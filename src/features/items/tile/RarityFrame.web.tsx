import { View, type ViewStyle } from 'react-native';
import { sizedPicture, ThemeColors } from '@/ui';
import { FRAME_OPACITY, hasRarity, placeFrame, type RarityFrameProps } from './rarityLook';

/** The same as one box with a background: a long list has hundreds of these, and a see-through picture is slow. */
export function RarityFrame({
  item: { rarityInfoId, rarityInfo },
  width,
  height,
  isPlain = false,
  style,
}: RarityFrameProps) {
  const picture = !isPlain && hasRarity(rarityInfoId) && rarityInfo?.backgroundImagePath;
  return (
    <View
      pointerEvents="none"
      style={[placeFrame(width, height), picture ? paint(sizedPicture(picture, 60)) : white, style]}
    />
  );
}

const white = { backgroundColor: ThemeColors.white };
const VEIL = `rgba(255, 255, 255, ${1 - FRAME_OPACITY})`;

const paint = (picture: string) =>
  ({
    backgroundImage: `linear-gradient(${VEIL}, ${VEIL}), url("${picture}")`,
    backgroundSize: '100% 100%',
  }) as ViewStyle;
