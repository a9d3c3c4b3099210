import type { ViewStyle } from 'react-native';
import { SpriteView } from '@/platform/sprite';
import { sizedPicture } from '@/ui';
import { STAIR } from './layout';
import type { StairViewProps } from './StairViewProps';

/** One element instead of two: there are some seventy of them. */
export const StairView = ({ sprite, imagePath, height, rise }: StairViewProps) => (
  <SpriteView
    sprite={sprite}
    style={
      {
        position: 'absolute',
        left: -STAIR.width / 2,
        top: -rise,
        width: STAIR.width,
        height,
        backgroundImage: imagePath && `url("${sizedPicture(imagePath, STAIR.width)}")`,
        backgroundSize: 'contain',
        backgroundPosition: 'center',
        backgroundRepeat: 'no-repeat',
      } as ViewStyle
    }
  />
);
