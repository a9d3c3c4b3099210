import { IMAGE_CDN_URL } from '@/api/config';
import { useSound } from '@/ui';

const soundUrl = (name: string) => `${IMAGE_CDN_URL}/draw/${name}.mp3`;

/** Called before the draw begins: so all sounds are loaded in time. */
export const useDrawSounds = () => ({
  whoosh: useSound(soundUrl('whoosh')),
  pop: useSound(soundUrl('pop')),
  reveal: useSound(soundUrl('reveal')),
  success: useSound(soundUrl('success')),
  wave: useSound(soundUrl('wave')),
  nice: useSound(soundUrl('nice')),
  fanfare: useSound(soundUrl('fanfare')),
  /** For the colours that a capsule passes through before it opens: each sound is a little higher than the one before. */
  rungs: [
    useSound(soundUrl('rung_1')),
    useSound(soundUrl('rung_2')),
    useSound(soundUrl('rung_3')),
    useSound(soundUrl('rung_4')),
  ],
});

export type DrawSounds = ReturnType<typeof useDrawSounds>;
