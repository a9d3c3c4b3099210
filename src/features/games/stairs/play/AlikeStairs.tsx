import { SpriteView } from '@/platform/sprite';
import { useValue } from '@/platform/useValue';
import { Picture } from '@/ui';
import type { AlikeStairsProps } from './AlikeStairsProps';
import { STAIR } from './layout';

/** All stairs that look alike, or all coins or spikes on them. They are rendered once, and from then on only moved. */
export function AlikeStairs({ views, imagePath, height, rise }: AlikeStairsProps) {
  const sprites = useValue(views.sprites);
  const size = { width: STAIR.width, height, left: -STAIR.width / 2, top: -rise };
  return sprites.map((sprite, at) => (
    <SpriteView key={at} sprite={sprite} style={place}>
      <Picture source={imagePath} size={STAIR.width} isPreloaded style={[place, size]} />
    </SpriteView>
  ));
}

const place = { position: 'absolute', left: 0, top: 0 } as const;
