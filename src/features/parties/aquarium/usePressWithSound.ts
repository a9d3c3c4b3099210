import { useSound } from '@/ui';
import { BUTTON_SOUND } from './sounds';

/** Makes press handlers that also play the sound of a button. */
export function usePressWithSound() {
  const sound = useSound(BUTTON_SOUND);
  return (action: () => void) => () => {
    sound.play();
    action();
  };
}
