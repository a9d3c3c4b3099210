import type { StyleProp, ViewStyle } from 'react-native';
import type { Sprite } from '@/platform/sprite';

export interface SpritePictureProps {
  sprite: Sprite;
  source: string | undefined;
  /** Its longer side on screen, in points. */
  size: number;
  /** Gives it its place and size. */
  style: StyleProp<ViewStyle>;
}
