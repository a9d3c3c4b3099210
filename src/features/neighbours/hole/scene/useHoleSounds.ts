import { ASSET_CDN_URL } from '@/api/config';
import { haptics } from '@/platform/haptics';
import { useSound } from '@/ui';

export const soundUrl = (file: string) => `${ASSET_CDN_URL}/NPC/blackham/${file}`;

const SOUND_URLS = {
  INSERT_FAIL: soundUrl('insertFail.mp3'),
  INSERT_SUCCESS: soundUrl('insertItem.MP3'),
  SUCCESS: soundUrl('sucess.mp3'),
  END: soundUrl('end.mp3'),
};

export type HoleSounds = ReturnType<typeof useHoleSounds>;

interface Wanted {
  /** The hole has appeared: fidgets can be thrown in. */
  isOpen: boolean;
  /** Something was thrown in: a reward may come out. */
  hasEaten: boolean;
}

/** The sounds of the hole. Each is loaded only when it may soon be heard; quick repeats overlap. */
export function useHoleSounds({ isOpen, hasEaten }: Wanted) {
  const fail = useSound(isOpen ? SOUND_URLS.INSERT_FAIL : undefined);
  const gulp = useSound(isOpen ? SOUND_URLS.INSERT_SUCCESS : undefined);
  const success = useSound(hasEaten ? SOUND_URLS.SUCCESS : undefined);
  const end = useSound(hasEaten ? SOUND_URLS.END : undefined);
  return {
    /** Played before a reward comes out of the hole. */
    open: () => success.play(),
    /** Played when the reward has appeared. */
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
