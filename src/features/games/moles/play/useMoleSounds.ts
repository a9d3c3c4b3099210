import { useEffect, useEffectEvent } from 'react';
import { ASSET_CDN_URL } from '@/api/config';
import { haptics } from '@/platform/haptics';
import { useSound } from '@/ui';
import type { MoleEvent } from '../rules/MoleRound';
import type { MoleRun } from './MoleRun';

/** What a round sounds and feels like. A `zodav` is a friend, whom the player should not hit. */
export function useMoleSounds({ events }: MoleRun) {
  const monster = useSound(`${ASSET_CDN_URL}/moleGame/monster_hit_1.mp3`);
  const pop = useSound(`${ASSET_CDN_URL}/moleGame/pop_hit_2.mp3`);
  const zodav = useSound(`${ASSET_CDN_URL}/moleGame/zodav_hit_1.mp3`);
  const end = useSound(`${ASSET_CDN_URL}/categorizeGame/end_sound.mp3`);

  const handleEvent = useEffectEvent((event: MoleEvent) => {
    if (event.type === 'monster') {
      (event.hole.hasPop ? pop : monster).play();
      haptics.trigger('impactLight');
    } else if (event.type === 'zodav') {
      zodav.play();
      haptics.trigger('impactHeavy');
    } else if (event.type === 'timeUp') end.play();
  });
  useEffect(() => events.add((event) => handleEvent(event)), [events]);
}
