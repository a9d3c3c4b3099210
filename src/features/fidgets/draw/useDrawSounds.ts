import { IMAGE_CDN_URL } from '@/api/config';
import { useSound } from '@/ui';

const soundOf = (name: string) => `${IMAGE_CDN_URL}/draw/${name}.mp3`;

/** Loaded while the player still chooses, so that none comes late. */
export function useDrawSounds() {
  const whoosh = useSound(soundOf('whoosh'));
  const pop = useSound(soundOf('pop'));
  const reveal = useSound(soundOf('reveal'));
  const success = useSound(soundOf('success'));
  const wave = useSound(soundOf('wave'));
  const nice = useSound(soundOf('nice'));
  const fanfare = useSound(soundOf('fanfare'));
  const rung1 = useSound(soundOf('rung_1'));
  const rung2 = useSound(soundOf('rung_2'));
  const rung3 = useSound(soundOf('rung_3'));
  const rung4 = useSound(soundOf('rung_4'));
  /** Each a little higher than the one before. */
  const rungs = [rung1, rung2, rung3, rung4];
  return { whoosh, pop, reveal, success, wave, nice, fanfare, rungs };
}

export type DrawSounds = ReturnType<typeof useDrawSounds>;
