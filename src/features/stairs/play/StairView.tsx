import { SpriteView } from '@/platform/sprite';
import { Picture } from '@/ui';
import { STAIR } from './layout';
import type { StairViewProps } from './StairViewProps';

/** A stair, or what lies on one. */
export const StairView = ({ sprite, imagePath, height, rise }: StairViewProps) => (
  <SpriteView sprite={sprite} style={place}>
    <Picture
      source={imagePath}
      size={STAIR.width}
      isReady
      style={{ ...place, left: -STAIR.width / 2, top: -rise, width: STAIR.width, height }}
    />
  </SpriteView>
);

const place = { position: 'absolute', left: 0, top: 0 } as const;
