import { useSound } from '@/ui';
import { BUTTON_SOUND } from './sounds';

/** Makes the press handler of a button that is heard. */
export function useHeardPress() {
  const sound = useSound(BUTTON_SOUND);
  return (action: () => void) => () => {
    sound.play();
    action();
  };
}
