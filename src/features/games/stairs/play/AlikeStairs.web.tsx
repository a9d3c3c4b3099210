import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { SpriteView } from '@/platform/sprite';
import { useValue } from '@/platform/useValue';
import { sizedPicture } from '@/ui';
import type { AlikeStairsProps } from './AlikeStairsProps';
import { STAIR } from './layout';

/** Each stair is a single element, and all share one style: there are some seventy of them. */
export function AlikeStairs({ views, ...picture }: AlikeStairsProps) {
  const sprites = useValue(views.sprites);
  const [{ stair }] = useState(() => StyleSheet.create({ stair: styleOf(picture) }));
  return sprites.map((sprite, at) => <SpriteView key={at} sprite={sprite} style={stair} />);
}

const styleOf = ({ imagePath, height, rise }: Omit<AlikeStairsProps, 'views'>): ViewStyle => ({
  position: 'absolute',
  left: -STAIR.width / 2,
  top: -rise,
  width: STAIR.width,
  height,
  backgroundImage: imagePath && `url("${sizedPicture(imagePath, STAIR.width)}")`,
  backgroundSize: 'contain',
  backgroundPosition: 'center',
  backgroundRepeat: 'no-repeat',
});
