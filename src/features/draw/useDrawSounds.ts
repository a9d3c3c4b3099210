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
  return { whoosh, pop, reveal, success, wave };
}

export type DrawSounds = ReturnType<typeof useDrawSounds>;
