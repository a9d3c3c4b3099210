import { IMAGE_CDN_URL } from '@/api/config';
import { haptics } from '@/platform/haptics';
import { useSound } from '@/ui';
import type { RaceCue } from './Race';

const path = (name: string) => `${IMAGE_CDN_URL}/races/${name}.mp3`;

/** The returned function plays the sound of an event in a race, and vibrates. */
export function useRaceCues() {
  const sounds: Record<RaceCue, ReturnType<typeof useSound>> = {
    jump: useSound(path('jump'), /* loops */ 0, /* volume */ 0.35),
    yellow: useSound(path('beep')),
    red: useSound(path('stop')),
    green: useSound(path('whoosh'), /* loops */ 0, /* volume */ 0.6),
    slip: useSound(path('fall')),
    // Another player has reached the goal.
    other: useSound(path('whoosh')),
    goal: useSound(path('fanfare')),
    over: useSound(path('end')),
  };
  return (cue: RaceCue) => {
    sounds[cue].play();
    if (cue === 'red' || cue === 'slip') haptics.trigger('impactHeavy');
    else haptics.trigger(cue === 'jump' ? 'effectTick' : 'impactLight');
  };
}
