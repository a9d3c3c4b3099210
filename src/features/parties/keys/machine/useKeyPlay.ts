import { startTransition, useEffect, useState } from 'react';
import { IMAGE_CDN_URL } from '@/api/config';
import { drawFromMachine } from '@/api/kuji';
import { i18n } from '@/i18n';
import { useSound } from '@/ui';
import { useReelPlay } from '@/ui/reels';
import type { Draw } from './HalfPictureReels';

/** The draw machine: each draw costs one magic key. `leave` closes the screen when the draw has failed. */
export function useKeyPlay(leave: () => void) {
  const stopSound = useSound(`${IMAGE_CDN_URL}/music/stop_sound.mp3`);
  const machine = useReelPlay<Draw>({
    revealAfterMs: 1300,
    draw: (requestKey) => drawFromMachine('thirdAnniversary', requestKey),
    onStop: (_half, isByHand) => isByHand && stopSound.play(),
    refusedText: i18n.t('KeyRefused'),
    leave,
  });
  const { play } = machine;
  const [state, setState] = useState(play.get);
  // In a transition: the stopped half of the picture stands still at once, and the screen renders again afterwards.
  useEffect(() => play.subscribe(() => startTransition(() => setState(play.get()))), [play]);
  const start = () => {
    if (!machine.start()) return false;
    play.startClock();
    return true;
  };
  return { ...machine, state, start };
}
