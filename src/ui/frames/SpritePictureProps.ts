import type { StyleProp, ViewStyle } from 'react-native';
import type { Sprite } from '@/platform/sprite';

export interface SpritePictureProps {
  sprite: Sprite;
  source: string | undefined;
  /** The picture's longer side on screen, in points. This decides only in which resolution it is loaded. */
  size: number;
  /** Sets the picture's place and size. */
  style: StyleProp<ViewStyle>;
}
