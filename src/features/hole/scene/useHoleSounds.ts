import { ASSET_CDN_URL } from '@/api/config';
import { haptics } from '@/platform/haptics';
import { useSound } from '@/ui';

export const soundOf = (file: string) => `${ASSET_CDN_URL}/NPC/blackham/${file}`;

const SOUND_URLS = {
  INSERT_FAIL: soundOf('insertFail.mp3'),
  INSERT_SUCCESS: soundOf('insertItem.MP3'),
  SUCCESS: soundOf('sucess.mp3'),
  END: soundOf('end.mp3'),
};

export type HoleSounds = ReturnType<typeof useHoleSounds>;

/** Quick repeats overlap by themselves. Nothing is loaded before `isWanted`. */
export function useHoleSounds(isWanted: boolean) {
  const pathOf = (name: keyof typeof SOUND_URLS) => (isWanted ? SOUND_URLS[name] : undefined);
  const fail = useSound(pathOf('INSERT_FAIL'));
  const gulp = useSound(pathOf('INSERT_SUCCESS'));
  const success = useSound(pathOf('SUCCESS'));
  const end = useSound(pathOf('END'));
  return {
    open: () => success.play(),
    appear: () => end.play(),
    gulp() {
      gulp.play();
      haptics.trigger('impactMedium');
    },
    fail() {
      fail.play();
      haptics.trigger('impactHeavy');
    },
  };
}
