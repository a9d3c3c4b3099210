import { IMAGE_CDN_URL } from '@/api/config';
import type { RARITY_INFO_ID } from '@/api/items/records';
import { MotionView } from '@/platform/motion';
import { Picture } from '../widgets';

const TURN_MS = 14_000;
const turn = [{}, { rotation: 360 }];

/** The rays behind a prize, in the colour of a rarity. */
export function TurningLight({ rarityInfoId, size }: { rarityInfoId: RARITY_INFO_ID; size: number }) {
  return (
    <MotionView frames={turn} duration={TURN_MS} easing="linear" times={Infinity}>
      <Picture
        source={`${IMAGE_CDN_URL}/draw/light_${rarityInfoId}.png`}
        // Loads the same file everywhere, however large the light is shown.
        size={240}
        style={{ width: size, height: size }}
      />
    </MotionView>
  );
}
