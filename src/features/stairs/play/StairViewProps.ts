import type { Sprite } from '@/platform/sprite';
import type { LookPicture } from './stairPictures';

export interface StairViewProps extends LookPicture {
  sprite: Sprite;
}
