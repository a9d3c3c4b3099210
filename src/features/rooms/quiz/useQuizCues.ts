import { IMAGE_CDN_URL } from '@/api/config';
import { haptics } from '@/platform/haptics';
import { useSound } from '@/ui';
import type { QuizCue } from './OxGame';

const path = (name: string) => `${IMAGE_CDN_URL}/quiz/v2/${name}.mp3`;

/** The returned function plays the sound of an event in a quiz, and vibrates. */
export function useQuizCues() {
  const sounds: Record<QuizCue | 'hop', ReturnType<typeof useSound>> = {
    count: useSound(path('bbi_2')),
    lastCount: useSound(path('bbi_1')),
    right: useSound(path('success')),
    fall: useSound(path('fall')),
    othersFall: useSound(path('nice')),
    won: useSound(path('fanfare')),
    over: useSound(path('end')),
    hop: useSound(path('jump'), /* loops */ 0, /* volume */ 0.5),
  };
  return (cue: QuizCue | 'hop') => {
    sounds[cue].play();
    if (cue === 'fall' || cue === 'won') haptics.trigger('impactHeavy');
    else haptics.trigger(cue === 'hop' ? 'effectTick' : 'impactLight');
  };
}
