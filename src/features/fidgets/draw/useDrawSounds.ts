import { IMAGE_CDN_URL } from '@/api/config';
import { useSound } from '@/ui';

const soundOf = (name: string) => `${IMAGE_CDN_URL}/draw/${name}.mp3`;

/** Loaded while the player still chooses, so that none comes late. */
export const useDrawSounds = () => ({
  whoosh: useSound(soundOf('whoosh')),
  pop: useSound(soundOf('pop')),
  reveal: useSound(soundOf('reveal')),
  success: useSound(soundOf('success')),
  wave: useSound(soundOf('wave')),
  nice: useSound(soundOf('nice')),
  fanfare: useSound(soundOf('fanfare')),
  /** For the colours that a capsule passes through before it opens: each sound is a little higher than the one before. */
  rungs: [
    useSound(soundOf('rung_1')),
    useSound(soundOf('rung_2')),
    useSound(soundOf('rung_3')),
    useSound(soundOf('rung_4')),
  ],
});

export type DrawSounds = ReturnType<typeof useDrawSounds>;
